import { HttpRequestError } from 'app/config/http-errors/legacy-http/HttpRequestError';

/** What the server wrote for the user when it refused a request of the legacy client. */
export function serverTextOf(error: unknown): string | undefined {
  const text = error instanceof HttpRequestError && error.json.messageI18n;
  return typeof text === 'string' ? text : undefined;
}
