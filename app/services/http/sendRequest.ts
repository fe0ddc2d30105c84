import { type HttpReply, http } from 'app/platform/http';

const TIME_LIMIT_MS = 30_000;
const TIME_LIMIT_WITH_BODY_MS = 60_000;

interface OutgoingRequest {
  method: string;
  url: string;
  headers?: Record<string, string>;
  /** A text goes out as it is, anything else as JSON. A GET has no body. */
  data?: unknown;
  signal?: AbortSignal;
}

/** The one way out for every client. Status 0 means that nothing came back in time. */
export function sendRequest({ method, url, headers = {}, data, signal }: OutgoingRequest): Promise<HttpReply> {
  const body = method === 'GET' ? undefined : toBody(data);
  const timeoutMs = body === undefined ? TIME_LIMIT_MS : TIME_LIMIT_WITH_BODY_MS;
  return http.send({ method, url, headers, body, signal, timeoutMs });
}

function toBody(data: unknown): string | undefined {
  return data === undefined || typeof data === 'string' ? data : JSON.stringify(data);
}
