import { useMemo } from 'react';
import type { RemoteConfigValues } from './RemoteConfigValues';
import { readSeveralValues } from './readSeveralValues';
import { useIsReadingLoading } from './useIsReadingLoading';

/** Several values, named as by `getRemoteConfigValue`; none until the fetch has ended. */
export function useRemoteConfigValues<Keys extends string[]>(
  ...keys: Keys
): { loading: boolean } & Partial<RemoteConfigValues<Keys[number]>>;
export function useRemoteConfigValues(...keys: string[]): { loading: boolean } {
  'use no memo'; // The keys are a new list at every render; their content decides.
  const loading = useIsReadingLoading();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the joined keys stand for the list.
  return useMemo(() => (loading ? { loading } : { ...readSeveralValues(keys), loading }), [loading, keys.join()]);
}
