import { StringUtils } from 'app/utils/StringUtils';
import { I18n } from './I18n';
import type { Checked, TranslationKey, TranslationParams } from './TranslationKey';

/** A template from the server, when there is one, in place of the table's text. */
export function useOverrideTranslation<Key extends string>(
  key: Checked<Key, TranslationKey>,
  overrideTemplate?: string | null,
  params?: TranslationParams,
): string {
  return overrideTemplate ? StringUtils.template(overrideTemplate, params) : I18n.t<string>(key, params);
}
