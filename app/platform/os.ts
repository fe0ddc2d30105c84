import { Platform } from 'react-native';
import { startSwitch } from './startSwitch';

export type OsName = 'android' | 'ios';

interface Os {
  readonly name: OsName;
  /** The API level on Android, the dotted system version on iOS. */
  readonly version: string | number;
}

const STAND_IN_VERSIONS = { android: 34, ios: '17.0' };

function detect(): Os {
  if (Platform.OS === 'android' || Platform.OS === 'ios') return { name: Platform.OS, version: Platform.Version };
  const name = startSwitch('os') === 'ios' ? 'ios' : 'android';
  return { name, version: startSwitch('osVersion') ?? STAND_IN_VERSIONS[name] };
}

/** The browser counts as Android, unless the start switch "os" says "ios". */
export const os: Os = detect();

/** For tests of rules that differ between the two systems. */
export function switchOs(name: OsName, version: Os['version'] = STAND_IN_VERSIONS[name]): void {
  Object.assign(os, { name, version });
}
