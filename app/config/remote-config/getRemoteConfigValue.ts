import { RemoteConfigSnapshot } from './RemoteConfigSnapshot';
import type { RemoteConfigValue, RemoteConfigValues } from './RemoteConfigValues';
import { readSeveralValues } from './readSeveralValues';

/** The value as it stands now: the built-in default until the fetch has succeeded. */
export function getRemoteConfigValue<Key extends string>(key: Key): RemoteConfigValue<Key>;
export function getRemoteConfigValue<Keys extends string[]>(...keys: Keys): Readonly<RemoteConfigValues<Keys[number]>>;
export function getRemoteConfigValue(...keys: string[]): unknown {
  const [key] = keys;
  if (key !== undefined && keys.length === 1) return RemoteConfigSnapshot.getInstance().getValue(key);
  return Object.freeze(readSeveralValues(keys));
}
