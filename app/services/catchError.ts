import { LoggerService } from 'app/config/logging/LoggerService';
import { I18n } from 'app/config/translations/I18n';
import { serverTextOf } from './serverTextOf';

/** Logs a failed request of the legacy client, and gives a text for the user: never a code or an address. */
export function catchError(error: unknown, fallback = I18n.t('UTILS.ERROR_UNKNOWN')): string {
  LoggerService.error(error);
  return serverTextOf(error) || fallback;
}
