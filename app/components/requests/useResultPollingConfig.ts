import type { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { useRemoteConfig } from 'app/config/remote-config/useRemoteConfig';

type PollingKey = (typeof RemoteConfigKeys)[Extract<keyof typeof RemoteConfigKeys, `${string}ResultRequestConfig`>];

/** How often, and how far apart, a questionnaire's result is asked for. The remote value may lack either. */
export function useResultPollingConfig(key: PollingKey) {
  const config = useRemoteConfig(key);
  return { attempts: config?.maximumRequestAttempts ?? 4, intervalMs: config?.timeoutToNextRequest ?? 2000 };
}
