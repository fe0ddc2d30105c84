export interface HttpRequest {
  method: string;
  url: string;
  headers: Record<string, string>;
  body?: string;
  signal?: AbortSignal;
  timeoutMs?: number;
}

export interface HttpReply {
  /** 0 when nothing came back: no network, cancelled, or the time limit passed. */
  status: number;
  statusText: string;
  text: string;
  /** The `Date` header, where it can be read. */
  date?: string | null;
}

export interface HttpExchange {
  /** Never fails: every outcome is a reply. */
  send(request: HttpRequest): Promise<HttpReply>;
}

const DEFAULT_TIME_LIMIT_MS = 30_000;

export const http: HttpExchange = {
  async send({ method, url, headers, body, signal, timeoutMs = DEFAULT_TIME_LIMIT_MS }) {
    const exchange = new AbortController();
    const abort = () => exchange.abort();
    const timer = setTimeout(abort, timeoutMs);
    if (signal?.aborted) abort();
    signal?.addEventListener('abort', abort);
    try {
      const response = await fetch(url, { method: method.toUpperCase(), headers, body, signal: exchange.signal });
      const { status, statusText, headers: received } = response;
      return { status, statusText, text: await response.text(), date: received.get('Date') };
    } catch {
      return { status: 0, statusText: '', text: '' };
    } finally {
      clearTimeout(timer);
      signal?.removeEventListener('abort', abort);
    }
  },
};
