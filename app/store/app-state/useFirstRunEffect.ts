import { type DependencyList, type EffectCallback, useEffect, useEffectEvent } from 'react';
import { useFirstRun } from './useFirstRun';

/** An effect that runs only while no start of the app has found anybody signed in. */
export function useFirstRunEffect(effect: EffectCallback, dependencies: DependencyList = []) {
  const isFirstRun = useFirstRun();
  const run = useEffectEvent(effect);
  useEffect(() => (isFirstRun ? run() : undefined), [isFirstRun, ...dependencies]);
}
