import { type DependencyList, type EffectCallback, useEffect } from 'react';
import { useFirstRun } from './useFirstRun';

/** An effect that runs only while no start of the app has found anybody signed in. */
export function useFirstRunEffect(effect: EffectCallback, dependencies: DependencyList = []) {
  const isFirstRun = useFirstRun();
  useEffect(() => (isFirstRun ? effect() : undefined), [isFirstRun, ...dependencies]);
}
