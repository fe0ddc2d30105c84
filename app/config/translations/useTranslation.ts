import { type DependencyList, useMemo } from 'react';
import { findText } from './findText';
import { I18n } from './I18n';
import type { Checked, KeyIn, Scopes, TranslationParams } from './TranslationKey';

type Translate<Group extends string> = <Key extends string, FallbackKey extends string>(
  key: Checked<Key, KeyIn<Group>>,
  params?: TranslationParams,
  fallbackKey?: Checked<FallbackKey, KeyIn<Group>>,
) => string;

function lookupIn(scope: string) {
  return (key: string, params?: TranslationParams, fallbackKey?: string) =>
    findText(`${scope}.${key}`, params) || (fallbackKey ? I18n.t(`${scope}.${fallbackKey}`, params) : '');
}

/**
 * A lookup below one scope. A missing key gives the text of the fall-back key, or else the empty text.
 * The function keeps its identity, and its scope, until one of `dependencies` changes.
 */
export function useTranslation<Group extends string>(
  scope: Checked<Group, Scopes>,
  dependencies: DependencyList = [],
): Translate<Group> {
  'use no memo'; // The caller's list, not the compiler, decides when the function is made anew.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the list is the caller's.
  return useMemo(() => lookupIn(scope), dependencies);
}
