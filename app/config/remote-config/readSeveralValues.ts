import { StringUtils } from 'app/utils/StringUtils';
import { RemoteConfigSnapshot } from './RemoteConfigSnapshot';
import type { RemoteConfigValues } from './RemoteConfigValues';

export function readSeveralValues<Key extends string>(keys: readonly Key[]): RemoteConfigValues<Key> {
  const snapshot = RemoteConfigSnapshot.getInstance();
  const members = keys.map((key) => [StringUtils.toCamelCase(key), snapshot.getValue(key)]);
  return Object.fromEntries(members);
}
