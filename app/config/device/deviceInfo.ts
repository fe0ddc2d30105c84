import { device } from 'app/platform/device';
import { os } from 'app/platform/os';

const PRODUCTION_IDS = { ios: 'com.velmori.ios', android: 'com.velmori.android' };

/** Empty until `requestDeviceInfo` has run. */
export const deviceInfo = {
  buildNumber: '',
  versionNumber: '',
  readableVersion: '',
  hasNotch: false,
  /** Other builds have a suffix after the production id. An unknown id counts as production. */
  isProductionBundleId: PRODUCTION_IDS[os.name].includes(device.bundleId ?? ''),
};

export function requestDeviceInfo(): void {
  deviceInfo.buildNumber = device.buildNumber;
  deviceInfo.versionNumber = device.version;
  deviceInfo.readableVersion = device.readableVersion;
  deviceInfo.hasNotch = device.hasNotch;
}
