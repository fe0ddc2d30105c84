import { RemoteConfigSnapshot } from './RemoteConfigSnapshot';
import type { RemoteConfigValue, RemoteConfigValues } from './RemoteConfigValues';
import { readSeveralValues } from './readSeveralValues';

/** The value after the end of the fetch. It never fails: after a failed fetch it is the built-in default. */
export function getRemoteConfigValueAsync<Key extends string>(key: Key): Promise<RemoteConfigValue<Key>>;
export function getRemoteConfigValueAsync<Keys extends string[]>(
  ...keys: Keys
): Promise<RemoteConfigValues<Keys[number]>>;
export async function getRemoteConfigValueAsync(...keys: string[]): Promise<unknown> {
  const snapshot = RemoteConfigSnapshot.getInstance();
  const values = await Promise.all(keys.map((key) => snapshot.getRemoteValue(key)));
  return keys.length === 1 ? values[0] : readSeveralValues(keys);
}
