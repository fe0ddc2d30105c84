import {
  BAD_REQUEST,
  type HttpErrorType,
  HttpRequestError,
  INCOMPLETE_REQUEST,
  INVALID_REFRESH_TOKEN,
  NOT_FOUND,
  UNAUTHORIZED,
  UNKNOWN_SERVER_ERROR,
} from 'app/config/http-errors/legacy-http/HttpRequestError';
import type { HttpReply } from 'app/platform/http';
import { isSuccess } from 'app/services/http/isSuccess';
import { measureRequest } from 'app/services/http/measureRequest';
import { sendRequest } from 'app/services/http/sendRequest';
import { type RequestHeaders, setHeaders } from './requestHeaders';

export type HttpMethod = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

export interface LegacyRequest {
  /** The whole address. */
  path: string;
  headers?: RequestHeaders;
  data?: unknown;
}

const ERROR_TYPE_BY_STATUS: Record<number, HttpErrorType> = {
  0: INCOMPLETE_REQUEST,
  400: BAD_REQUEST,
  401: UNAUTHORIZED,
  403: INVALID_REFRESH_TOKEN,
  404: NOT_FOUND,
  409: BAD_REQUEST,
  412: BAD_REQUEST,
  422: BAD_REQUEST,
};

/** One exchange. Anything but a 2xx fails with an `HttpRequestError`, which the caller may log. */
export async function makeHttpRequest(request: LegacyRequest & { method: HttpMethod }): Promise<HttpReply> {
  const { method, path, headers, data } = request;
  const sentAt = Date.now();
  const reply = await measureRequest(path, method, () => sendRequest(setHeaders({ method, url: path, data }, headers)));
  if (isSuccess(reply)) return reply;

  const type = (!isForeign(reply) && ERROR_TYPE_BY_STATUS[reply.status]) || UNKNOWN_SERVER_ERROR;
  const error = new HttpRequestError(type, path, method, reply.status, reply.status === 0 ? undefined : reply.text);
  error.sentAt = sentAt;
  throw error;
}

/**
 * A firewall or a proxy answers with a page of its own, which must not end the session (403) or say that a cart is gone
 * (404). Whether a session is really over shows before the request, when `userHeaders` asks for a new token.
 */
function isForeign({ status, text }: HttpReply): boolean {
  return (status === 403 || status === 404) && text.trimStart().startsWith('<');
}
