import { version } from '../../package.json';

export type DeviceType = 'Handset' | 'Tablet' | 'Tv' | 'Desktop' | 'unknown';

export interface Device {
  bundleId?: string;
  /** The version of the installed build. */
  version: string;
  /** The version of the scripts, from package.json. */
  packageVersion: string;
  buildNumber: string;
  /** The version, a dot and the build number. */
  readableVersion: string;
  type: DeviceType;
  isTablet: boolean;
  hasNotch: boolean;
  hasDynamicIsland: boolean;
  statusBarHeight?: number;
}

/** The browser stands for a plain phone. */
export const device: Device = {
  version,
  packageVersion: version,
  buildNumber: '1',
  readableVersion: `${version}.1`,
  type: 'Handset',
  isTablet: false,
  hasNotch: false,
  hasDynamicIsland: false,
  statusBarHeight: 0,
};
