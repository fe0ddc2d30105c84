import type { HttpReply } from 'app/platform/http';
import type { HttpRequest, HttpResponse } from './HttpRequest';
import type { HttpService } from './HttpService';

type Awaitable<Value> = Value | Promise<Value>;

/** Each hook returns what to go on with. A request that a hook makes through `http` passes the whole chain again. */
export interface HttpRequestInterceptor {
  request?(http: HttpService, request: HttpRequest): Awaitable<HttpRequest>;
  /** Wraps the request on the network. It is not called when the cache answers. */
  exchange?(request: HttpRequest, send: () => Promise<HttpReply>): Promise<HttpReply>;
  response?(http: HttpService, response: HttpResponse, request: HttpRequest): Awaitable<HttpResponse>;
  /** A `request` hook failed, so nothing was sent. */
  requestError?(http: HttpService, error: unknown): Awaitable<unknown>;
  responseError?(http: HttpService, error: unknown): Awaitable<unknown>;
}
