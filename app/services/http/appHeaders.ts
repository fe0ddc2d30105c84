import { deviceInfo } from 'app/config/device/deviceInfo';
import { device } from 'app/platform/device';

/** What both clients send unless the caller says otherwise. */
export function appHeaders(): Record<string, string> {
  return {
    Accept: 'application/json',
    'Content-Type': 'application/json',
    'X-App-Version': deviceInfo.readableVersion,
    'X-Package-Version': device.packageVersion,
    'Accept-Language': 'pt',
  };
}
