import { startScopes } from './startScopes';

/** A leaf is a text, or `null` while its wording is still to be written. */
export interface TranslationGroup {
  [name: string]: TranslationGroup | string | null;
}

export const translationTable: TranslationGroup = { ...startScopes };
