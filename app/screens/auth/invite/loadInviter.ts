import { I18n } from 'app/config/translations/I18n';
import { AccountApi } from 'app/services/account/AccountApi';
import type { AppThunk } from 'app/store/AppThunk';
import { ProfileActionCreators } from 'app/store/account/accountActionCreators';
import { activateSubscribeReferralCode } from 'app/store/account/thunks/activateSubscribeReferralCode';

const INVITATION_TYPES = ['user', 'professional', 'company'] as const;

export interface Invitation {
  type: (typeof INVITATION_TYPES)[number];
  referralCode: string;
  validationCode?: string;
}

export interface InviterSummary {
  type: Invitation['type'];
  name: string;
  picture?: string;
  /** Markdown. */
  description?: string;
}

export const invitationTypeOf = (text?: string) => INVITATION_TYPES.find((type) => type === text);

/** Finds out who has invited, and records the invitation: at once for a user, and until the sign-in for a visitor. */
export function loadInviter({ type, referralCode, validationCode }: Invitation): AppThunk<Promise<InviterSummary>> {
  return async (dispatch) => {
    if (type === 'company') {
      const { name, imageUrl, definition } = await AccountApi.getSimplePlanInfo(referralCode);
      void dispatch(activateSubscribeReferralCode({ signUpCode: referralCode, validationCode }));
      return {
        type,
        name: name || I18n.t('AUTH.INVITE.YOUR_COMPANY'),
        picture: imageUrl,
        description: definition?.description,
      };
    }
    if (type === 'professional') {
      const { displayName, imageUrl } = await AccountApi.getSimpleProfessionalInfo(referralCode);
      dispatch(ProfileActionCreators.activateContact(referralCode));
      return { type, name: displayName || I18n.t('AUTH.INVITE.SOMEBODY'), picture: imageUrl };
    }
    const { displayName, imageUrl } = await AccountApi.getSimpleUserInfo(referralCode);
    void dispatch(activateSubscribeReferralCode({ signUpCode: referralCode }));
    return { type, name: displayName || I18n.t('AUTH.INVITE.SOMEBODY'), picture: imageUrl };
  };
}
