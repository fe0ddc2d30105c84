import { LoggerService } from 'app/config/logging/LoggerService';
import type { LinkSender } from 'app/platform/incomingLinks';
import { urlOpener } from 'app/platform/urlOpener';

/** Answers whether the phone can open the address and, if so, starts opening it without waiting for the end. */
export async function offerToPhone(url: string, sender?: LinkSender): Promise<boolean> {
  if (!(await urlOpener.canOpen(url))) return false;
  urlOpener.open(url, sender).catch((error) => LoggerService.error(error, { scope: 'offerToPhone' }));
  return true;
}
