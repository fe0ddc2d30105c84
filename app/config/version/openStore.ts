import { LoggerService } from 'app/config/logging/LoggerService';
import { I18n } from 'app/config/translations/I18n';
import { systemAlert } from 'app/platform/systemAlert';
import { urlOpener } from 'app/platform/urlOpener';

/** Opens a store page, or tells the user that it cannot be opened. */
export async function openStore(url: string): Promise<void> {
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
