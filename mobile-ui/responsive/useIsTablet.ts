import { ResponsiveDeviceTypes } from 'mobile-ui/types';
import { useResponsiveDeviceType } from './useResponsiveDeviceType';

export function useIsTablet(): boolean {
  return useResponsiveDeviceType(ResponsiveDeviceTypes.Tablet);
}
