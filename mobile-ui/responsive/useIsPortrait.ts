import { useDeviceOrientation } from './useDeviceOrientation';

export function useIsPortrait(): boolean {
  return useDeviceOrientation() === 'portrait';
}
