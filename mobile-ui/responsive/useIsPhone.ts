import { ResponsiveDeviceTypes } from 'mobile-ui/types';
import { useResponsiveDeviceType } from './useResponsiveDeviceType';

export function useIsPhone(): boolean {
  return useResponsiveDeviceType(ResponsiveDeviceTypes.Handset);
}
