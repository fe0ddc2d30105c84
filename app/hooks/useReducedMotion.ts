import { reducedMotion } from 'app/platform/reducedMotion';
import { useSyncExternalStore } from 'react';

/** Whether the phone asks for less motion. */
export function useReducedMotion(): boolean {
  return useSyncExternalStore(reducedMotion.subscribe, reducedMotion.isOn);
}
