import type { RemoteConfigValue } from './RemoteConfigValues';
import { useConfigValue } from './useConfigValue';
import { useIsReadingLoading } from './useIsReadingLoading';

/** No value until the fetch has ended. `transform` gets only a truthy value. */
export function useRemoteConfigValue<Key extends string, Result = RemoteConfigValue<Key>>(
  key: Key,
  transform?: (value: RemoteConfigValue<Key>) => Result,
): { loading: boolean; value: Result | RemoteConfigValue<Key> | undefined } {
  const loading = useIsReadingLoading();
  const value = useConfigValue(key);
  if (loading) return { loading, value: undefined };
  return { loading, value: transform && value ? transform(value) : value };
}
