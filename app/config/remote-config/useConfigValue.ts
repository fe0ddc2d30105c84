import { useContext } from 'react';
import { OpenedWith } from './ConfigAsOpened';
import type { RemoteConfigValue } from './RemoteConfigValues';
import { useSnapshot } from './useSnapshot';

/** The built-in default at first, the fetched value once there is one. A screen over the tabs keeps what it opened with. */
export function useConfigValue<Key extends string>(key: Key): RemoteConfigValue<Key> {
  const values = useContext(OpenedWith);
  return useSnapshot((snapshot) => snapshot.getValue(key, values));
}
