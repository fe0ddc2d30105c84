import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { useRemoteConfig } from 'app/config/remote-config/useRemoteConfig';
import { os } from 'app/platform/os';
import { openStore } from './openStore';

/** The function that opens the app's page in this phone's store. */
export function useOpenStore(): () => Promise<void> {
  const url = useRemoteConfig(
    os.name === 'ios' ? RemoteConfigKeys.AppleAppStoreUrl : RemoteConfigKeys.GooglePlayStoreUrl,
  );
  return () => openStore(url);
}
