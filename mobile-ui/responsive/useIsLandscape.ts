import { useDeviceOrientation } from './useDeviceOrientation';

export function useIsLandscape(): boolean {
  return useDeviceOrientation() === 'landscape';
}
