import { I18n } from 'app/config/translations/I18n';

/** The phone number was fine, but the profile did not take it. The message is ready to show. */
export class ProfileUpdateError extends Error {
  override readonly name = 'ProfileUpdateError';

  constructor() {
    super(I18n.t('ERRORS.PROFILE.NOT_SAVED'));
  }
}
