import { findText } from './findText';
import type { Checked, TranslationKey, TranslationParams } from './TranslationKey';
import { translationTable } from './translationTable';

function t<Key extends string>(key: Checked<Key, TranslationKey>, params?: TranslationParams): string {
  return findText(key, params) ?? `[missing ${key}]`;
}

/** The app speaks Brazilian Portuguese, whatever the language of the phone. */
export const I18n = {
  t,
  translate: t,
  defaultLocale: 'pt-BR',
  fallbacks: true,
  translations: { 'pt-BR': translationTable },
} as const;
