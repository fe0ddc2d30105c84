import { type BackKeyHandler, backKey } from 'app/platform/backKey';
import { useEffect } from 'react';
import { useIsScreenInFront } from './useIsScreenInFront';
import { useLatest } from './useLatest';

/**
 * Answers the back key while enabled, and while the screen around the caller is in front. Of several callers, the one
 * that began last is asked first. Return true to keep the press from the others.
 */
export function useBackKey(onBack: BackKeyHandler, isEnabled = true): void {
  const latestOnBack = useLatest(onBack);
  const isAsked = useIsScreenInFront() && isEnabled;
  useEffect(() => (isAsked ? backKey.subscribe(() => latestOnBack.current()) : undefined), [isAsked, latestOnBack]);
}
