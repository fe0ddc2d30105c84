import { I18n } from 'app/config/translations/I18n';
import type { KeyIn, TranslationParams } from 'app/config/translations/TranslationKey';

export function mobileUITranslation(key: KeyIn<'MOBILE_UI'>, params?: TranslationParams): string {
  return I18n.t(`MOBILE_UI.${key}`, params);
}
