import { isRecord } from 'app/utils/isRecord';
import Constants from 'expo-constants';
import type { BuildConfig } from './buildConfig';
import { device } from './device';
import { toConfigTexts } from './toConfigTexts';

export const buildConfig: BuildConfig = {
  entries() {
    const environment: unknown = Constants.expoConfig?.extra?.environment;
    return isRecord(environment) ? toConfigTexts(environment) : {};
  },
  // The name under which the crash reporter's build step uploads the source maps.
  release: () => ({ release: `${device.bundleId}@${device.version}+${device.buildNumber}`, dist: device.buildNumber }),
};
