import { type BackKeyHandler, backKey } from 'app/platform/backKey';
import { useEffect } from 'react';
import { useLatest } from './useLatest';

/** Answers the back key while enabled; whoever was enabled last is asked first. Return true to keep the press. */
export function useBackKey(onBack: BackKeyHandler, isEnabled = true): void {
  const latestOnBack = useLatest(onBack);
  useEffect(() => (isEnabled ? backKey.subscribe(() => latestOnBack.current()) : undefined), [isEnabled, latestOnBack]);
}
