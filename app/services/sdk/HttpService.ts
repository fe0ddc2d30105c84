import type { HttpRequestOptions, HttpResponse } from './HttpRequest';

/** `Data` is taken on trust. Leave it `unknown` and check the reply wherever a wrong shape could do harm. */
type Send = <Data = unknown>(url: string, options?: HttpRequestOptions) => Promise<HttpResponse<Data>>;

/** Fails with `HttpRequestCancelError`, `HttpRequestConnectionError`, `HttpRequestError` or an interceptor's error. */
export interface HttpService {
  get: Send;
  post: Send;
  put: Send;
  patch: Send;
}
