import { StringUtils } from 'app/utils/StringUtils';
import type { TranslationParams } from './TranslationKey';
import { type TranslationGroup, translationTable } from './translationTable';

/** The filled text of a key, or nothing when the key leads to no text. */
export function findText(key: string, params?: TranslationParams): string | undefined {
  let entry: TranslationGroup[string] | undefined = translationTable;
  for (const name of key.split('.')) {
    entry = typeof entry === 'object' ? entry[name] : undefined;
  }
  return typeof entry === 'string' ? StringUtils.template(entry, params) : undefined;
}
