import { HttpRequestCancelError } from 'app/config/http-errors/sdk/HttpRequestCancelError';
import { HttpRequestConnectionError } from 'app/config/http-errors/sdk/HttpRequestConnectionError';
import type { HttpReply } from 'app/platform/http';
import { sendRequest } from 'app/services/http/sendRequest';
import { addressOf } from './addressOf';
import type { HttpRequest, HttpRequestOptions, HttpResponse } from './HttpRequest';
import type { HttpRequestInterceptor } from './HttpRequestInterceptor';
import type { HttpService } from './HttpService';
import type { ResponseCache } from './ResponseCache';
import { toResponse } from './toResponse';

/** Takes a request through the interceptors, the cache and the network. Hooks of every kind run in the given order. */
export class HttpServiceAdapter {
  private interceptors: HttpRequestInterceptor[] = [];

  setInterceptors(...interceptors: HttpRequestInterceptor[]): void {
    this.interceptors = interceptors;
  }

  createService(cache: ResponseCache): HttpService {
    const sender =
      (method: HttpRequest['method']) =>
      <Data>(url: string, options: HttpRequestOptions = {}) =>
        this.perform(http, cache, { url, method, options }) as Promise<HttpResponse<Data>>;
    const http: HttpService = { get: sender('GET'), post: sender('POST'), put: sender('PUT'), patch: sender('PATCH') };
    return http;
  }

  private async perform(http: HttpService, cache: ResponseCache, asked: HttpRequest): Promise<HttpResponse> {
    let request: HttpRequest;
    try {
      request = await this.prepare(http, asked);
    } catch (error) {
      if (!(error instanceof HttpRequestConnectionError)) throw error;
      throwIfCancelled(asked);
      // Offline, an expired credential cannot be renewed. A stored answer needs none.
      return cache.answer(asked, () => Promise.reject(error));
    }

    try {
      throwIfCancelled(request);
      let response = await cache.answer(request, () => this.askServer(request));
      throwIfCancelled(request);
      for (const each of this.interceptors) response = (await each.response?.(http, response, request)) ?? response;
      return response;
    } catch (error) {
      throw await this.passError('responseError', http, error);
    }
  }

  private async prepare(http: HttpService, asked: HttpRequest): Promise<HttpRequest> {
    try {
      let request = asked;
      for (const each of this.interceptors) request = (await each.request?.(http, request)) ?? request;
      return request;
    } catch (error) {
      throw await this.passError('requestError', http, error);
    }
  }

  private async askServer(request: HttpRequest): Promise<HttpResponse> {
    const { headers, data, signal } = request.options;
    const send = this.interceptors.reduceRight<() => Promise<HttpReply>>(
      (next, each) => () => each.exchange?.(request, next) ?? next(),
      () => sendRequest({ method: request.method, url: addressOf(request), headers, data, signal }),
    );
    const reply = await send();
    throwIfCancelled(request);
    return toResponse(reply, request);
  }

  private async passError(hook: 'requestError' | 'responseError', http: HttpService, cause: unknown): Promise<unknown> {
    let error = cause;
    for (const each of this.interceptors) error = (await each[hook]?.(http, error)) ?? error;
    return error;
  }
}

function throwIfCancelled({ options }: HttpRequest): void {
  if (options.signal?.aborted) throw new HttpRequestCancelError();
}
