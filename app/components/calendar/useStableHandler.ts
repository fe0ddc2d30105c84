import { useLatest } from 'app/hooks/useLatest';
import { useCallback } from 'react';

/** Calls the latest handler and never changes itself, so that a press redraws only the days whose look it changes. */
export function useStableHandler<Args extends unknown[]>(handler: (...args: Args) => void): (...args: Args) => void {
  const handlerRef = useLatest(handler);
  return useCallback((...args) => handlerRef.current(...args), [handlerRef]);
}
