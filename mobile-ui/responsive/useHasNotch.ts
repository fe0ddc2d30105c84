import { device } from 'app/platform/device';

export function useHasNotch(): boolean {
  return device.hasNotch;
}
