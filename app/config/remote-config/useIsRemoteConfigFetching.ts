import { useSnapshot } from './useSnapshot';

export function useIsRemoteConfigFetching(): boolean {
  return useSnapshot(({ fetchStatus }) => fetchStatus === 'loading');
}
