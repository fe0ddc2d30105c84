import { I18n } from 'app/config/translations/I18n';
import type { Checked, KeyIn, TranslationParams } from 'app/config/translations/TranslationKey';

export function recurringSessionsTranslation<Key extends string>(
  key: Checked<Key, KeyIn<'RECURRING_SESSIONS'>>,
  params?: TranslationParams,
): string {
  return I18n.t<string>(`RECURRING_SESSIONS.${key}`, params);
}
