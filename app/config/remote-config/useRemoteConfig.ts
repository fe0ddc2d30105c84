import { useMemo } from 'react';
import type { RemoteConfigValue } from './RemoteConfigValues';
import { useConfigValue } from './useConfigValue';
import { useIsReadingLoading } from './useIsReadingLoading';

export interface RemoteConfigReading<Value> {
  /** True while loading, and for a value that is false, 0, empty or null. */
  isDefault: boolean;
  loading: boolean;
  value: Value;
}

/** The built-in default at first, then the fetched value. The result keeps its identity until the value changes. */
export function useRemoteConfig<Key extends string, Result = RemoteConfigValue<Key>>(
  key: Key,
  transform?: ((value: RemoteConfigValue<Key>) => Result) | null,
  valueOnly?: true,
): Result;
export function useRemoteConfig<Key extends string, Result = RemoteConfigValue<Key>>(
  key: Key,
  transform: ((value: RemoteConfigValue<Key>) => Result) | null | undefined,
  valueOnly: false,
): RemoteConfigReading<Result>;
export function useRemoteConfig(key: string, transform?: ((value: unknown) => unknown) | null, valueOnly = true) {
  'use no memo'; // A new `transform` alone must not give a new result.
  const loading = useIsReadingLoading(!valueOnly);
  const stored = useConfigValue(key);
  // biome-ignore lint/correctness/useExhaustiveDependencies: callers write `transform` in place.
  const value = useMemo(() => (transform ? transform(stored) : stored), [stored]);
  const isDefault = loading || !stored;
  const reading = useMemo(() => ({ isDefault, loading, value }), [isDefault, loading, value]);
  return valueOnly ? value : reading;
}
