import { LoggerService } from 'app/config/logging/LoggerService';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { useRemoteConfig } from 'app/config/remote-config/useRemoteConfig';
import { I18n } from 'app/config/translations/I18n';
import { os } from 'app/platform/os';
import { systemAlert } from 'app/platform/systemAlert';
import { urlOpener } from 'app/platform/urlOpener';

/** The function that opens the app's page in this phone's store, or tells the user that it cannot be opened. */
export function useOpenStore(): () => Promise<void> {
  const url = useRemoteConfig(
    os.name === 'ios' ? RemoteConfigKeys.AppleAppStoreUrl : RemoteConfigKeys.GooglePlayStoreUrl,
  );
  return () => openStore(url);
}

async function openStore(url: string): Promise<void> {
  try {
    if (await urlOpener.canOpen(url)) return await urlOpener.open(url);
  } catch (error) {
    LoggerService.error(error, { scope: 'openStore' });
  }
  // biome-ignore lint/plugin: the phone answers the press at once.
  systemAlert.show(
    I18n.t('VERSION_REQUIREMENT.FAIL_OPEN_STORE.TITLE'),
    I18n.t('VERSION_REQUIREMENT.FAIL_OPEN_STORE.MESSAGE'),
  );
}
