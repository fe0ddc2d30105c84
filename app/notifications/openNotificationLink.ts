import { LoggerService } from 'app/config/logging/LoggerService';
import { urlOpener } from 'app/platform/urlOpener';

/** An app link that comes before the welcome flow is ready waits for it in `incomingLinks`. Never fails. */
export async function openNotificationLink(link: string): Promise<void> {
  try {
    if (await urlOpener.canOpen(link)) await urlOpener.open(link, 'notification');
  } catch (error) {
    LoggerService.error(error, { scope: 'openNotificationLink' });
  }
}
