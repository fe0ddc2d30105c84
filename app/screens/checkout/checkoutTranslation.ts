import { I18n } from 'app/config/translations/I18n';
import type { Checked, KeyIn, TranslationParams } from 'app/config/translations/TranslationKey';

export function checkoutTranslation<Key extends string>(
  key: Checked<Key, KeyIn<'CHECKOUT'>>,
  params?: TranslationParams,
): string {
  return I18n.t<string>(`CHECKOUT.${key}`, params);
}
