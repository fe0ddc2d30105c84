import { I18n } from 'app/config/translations/I18n';
import type { Checked, KeyIn, TranslationParams } from 'app/config/translations/TranslationKey';

export function recurrenceTranslation<Key extends string>(
  key: Checked<Key, KeyIn<'RECURRENCE'>>,
  params?: TranslationParams,
): string {
  return I18n.t<string>(`RECURRENCE.${key}`, params);
}
