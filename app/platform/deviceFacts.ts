import { device } from './device';

export type DeviceFact =
  | 'BUILD_NUMBER'
  | 'CODENAME'
  | 'DEVICE'
  | 'DEVICE_NAME'
  | 'DEVICE_TYPE'
  | 'BRAND'
  | 'API_LEVEL'
  | 'BASE_OS'
  | 'MANUFACTURER'
  | 'MAX_MEMORY'
  | 'MODEL'
  | 'SYSTEM_VERSION'
  | 'PACKAGE'
  | 'CARRIER'
  | 'REFERRER';

/** For the help desk: a reader for each fact that this device can tell. A reader may fail. */
export type DeviceFacts = Partial<Record<DeviceFact, () => unknown>>;

export const deviceFacts: DeviceFacts = {
  BUILD_NUMBER: () => device.buildNumber,
  DEVICE_TYPE: () => device.type,
  SYSTEM_VERSION: () => navigator.userAgent,
};
