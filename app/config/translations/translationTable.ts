import { startScopes } from './startScopes';

export interface TranslationGroup {
  [name: string]: TranslationGroup | string;
}

export const translationTable: TranslationGroup = { ...startScopes };
