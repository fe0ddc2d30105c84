import { device } from 'app/platform/device';
import type { IDeviceTypes } from 'mobile-ui/types';

export function useDeviceType(): IDeviceTypes {
  return device.type;
}
