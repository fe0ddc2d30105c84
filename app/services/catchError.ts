import { HttpRequestError } from 'app/config/http-errors/legacy-http/HttpRequestError';
import { LoggerService } from 'app/config/logging/LoggerService';
import { I18n } from 'app/config/translations/I18n';

/** Logs a failed request of the legacy client, and gives the best text there is for it. */
export function catchError(error: unknown): string {
  LoggerService.error(error);
  if (!(error instanceof HttpRequestError)) return I18n.t('UTILS.ERROR_UNKNOWN');
  return error.json.messageI18n || error.json.message || error.message;
}
