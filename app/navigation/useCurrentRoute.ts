import { useSyncExternalStore } from 'react';
import { currentRoute } from './currentRoute';

export function useCurrentRoute(): string {
  return useSyncExternalStore(currentRoute.subscribe, currentRoute.get);
}
