import { HttpRequestError, INCOMPLETE_REQUEST } from 'app/config/http-errors/legacy-http/HttpRequestError';
import { HttpRequestConnectionError } from 'app/config/http-errors/sdk/HttpRequestConnectionError';
import { I18n } from 'app/config/translations/I18n';

/** What to tell the user of a failed request of either client: the server's own words where it gave some. */
export function failureText(error: unknown, fallback = I18n.t('UTILS.ERROR_UNKNOWN')): string {
  const legacyError = error instanceof HttpRequestError ? error : undefined;
  if (error instanceof HttpRequestConnectionError || legacyError?.type === INCOMPLETE_REQUEST) {
    return I18n.t('UTILS.ERROR_CONNECTION');
  }
  const serverText = legacyError?.json.messageI18n;
  return typeof serverText === 'string' && serverText ? serverText : fallback;
}
