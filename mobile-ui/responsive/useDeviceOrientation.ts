import type { IDeviceOrientation } from 'mobile-ui/types';
import { useMediaContext } from './useMediaContext';

export function useDeviceOrientation(): IDeviceOrientation {
  return useMediaContext().orientation;
}
