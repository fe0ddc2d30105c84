import { LoggerService } from 'app/config/logging/LoggerService';
import { urlOpener } from 'app/platform/urlOpener';

/** Answers whether the phone can open the address and, if so, starts opening it without waiting for the end. */
export async function offerToPhone(url: string): Promise<boolean> {
  if (!(await urlOpener.canOpen(url))) return false;
  urlOpener.open(url).catch((error) => LoggerService.error(error, { scope: 'offerToPhone' }));
  return true;
}
