import { useCallback } from 'react';
import { useLatest } from './useLatest';

/** Calls the latest handler and never changes itself, for a memoised child or a list that refuses a new listener. */
export function useStableHandler<Args extends unknown[]>(handler: (...args: Args) => void): (...args: Args) => void {
  const handlerRef = useLatest(handler);
  return useCallback((...args) => handlerRef.current(...args), [handlerRef]);
}
