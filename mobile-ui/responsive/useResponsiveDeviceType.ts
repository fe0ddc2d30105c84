import { ResponsiveDeviceTypes } from 'mobile-ui/types';
import { useDeviceType } from './useDeviceType';

/** Whether the device's type is among the `ResponsiveDeviceTypes` flags of the mask. */
export function useResponsiveDeviceType(mask: number): boolean {
  const type = useDeviceType();
  return type !== 'unknown' && (mask & ResponsiveDeviceTypes[type]) !== 0;
}
