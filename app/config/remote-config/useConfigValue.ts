import type { RemoteConfigValue } from './RemoteConfigValues';
import { useSnapshot } from './useSnapshot';

/** The built-in default at first, the fetched value once there is one. */
export function useConfigValue<Key extends string>(key: Key): RemoteConfigValue<Key> {
  return useSnapshot((snapshot) => snapshot.getValue(key));
}
