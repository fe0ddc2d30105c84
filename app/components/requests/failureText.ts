import { HttpRequestError, INCOMPLETE_REQUEST } from 'app/config/http-errors/legacy-http/HttpRequestError';
import { HttpRequestConnectionError } from 'app/config/http-errors/sdk/HttpRequestConnectionError';
import { I18n } from 'app/config/translations/I18n';
import { serverTextOf } from 'app/services/serverTextOf';

/** What to tell the user about a failed request, of either HTTP client: the server's own text if it sent one. */
export function failureText(error: unknown, fallback = I18n.t('UTILS.ERROR_UNKNOWN')): string {
  const isIncomplete = error instanceof HttpRequestError && error.type === INCOMPLETE_REQUEST;
  if (isIncomplete || error instanceof HttpRequestConnectionError) return I18n.t('UTILS.ERROR_CONNECTION');
  return serverTextOf(error) || fallback;
}
