import type { RemoteConfigValue } from './RemoteConfigValues';
import { type RemoteConfigReading, useRemoteConfig } from './useRemoteConfig';

/** The variant of this device, to compare with the `variants` of the test's table. */
export function useAbTest<Key extends string>(key: Key): RemoteConfigReading<RemoteConfigValue<Key>> {
  return useRemoteConfig(key, undefined, false);
}
