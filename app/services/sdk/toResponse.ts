import { HttpRequestConnectionError } from 'app/config/http-errors/sdk/HttpRequestConnectionError';
import { HttpRequestError } from 'app/config/http-errors/sdk/HttpRequestError';
import type { HttpReply } from 'app/platform/http';
import { isSuccess } from 'app/services/http/isSuccess';
import { isRecord } from 'app/utils/isRecord';
import type { HttpRequest, HttpResponse } from './HttpRequest';

/** Errors' messages end up in logs, so they name neither the query nor more of the body than the server's error codes. */
export function toResponse(reply: HttpReply, { method, url, options }: HttpRequest): HttpResponse {
  if (reply.status === 0) throw new HttpRequestConnectionError();
  const body = parseBody(reply.text);
  const fail = (reason: string) =>
    new HttpRequestError(`${method} ${url}: ${reply.status} ${reason}`, reply.status, userTextOf(body?.data));
  if (!isSuccess(reply)) throw fail(errorTextOf(body?.data ?? reply.text) || reply.statusText);
  if (!body) throw fail('with a body that is not JSON');
  if (options.fits?.(body.data) === false) throw fail('with a body of another form');
  return body;
}

function parseBody(text: string): HttpResponse | undefined {
  try {
    return { data: text === '' ? undefined : JSON.parse(text) };
  } catch {
    return undefined;
  }
}

function errorTextOf(body: unknown): string {
  const texts = isRecord(body) ? [body.error, body.message] : [body];
  return texts
    .filter((text) => typeof text === 'string')
    .join(' ')
    .slice(0, 200);
}

function userTextOf(body: unknown): string | undefined {
  const text = isRecord(body) && body.messageI18n;
  return typeof text === 'string' ? text : undefined;
}
