import { useSnapshot } from './useSnapshot';

/** True once the fetch has ended, well or badly. */
export function useRemoteConfigFetchReady(): boolean {
  return useSnapshot(({ fetchStatus }) => fetchStatus === 'success' || fetchStatus === 'failed');
}
