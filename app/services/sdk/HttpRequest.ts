export interface CachePolicy {
  /**
   * "cached" answers from a stored reply while that is young enough.
   * "on-no-connection" always asks the server, and answers from a stored reply only when offline.
   */
  policy: 'none' | 'cached' | 'on-no-connection';
  /** In seconds. */
  maxAge?: number;
}

export type QueryParams = Record<string, string | number | boolean | readonly unknown[] | null | undefined>;

export interface HttpRequestOptions {
  params?: QueryParams;
  data?: unknown;
  headers?: Record<string, string>;
  /** Which credential goes along: the signed-in user's ID token, or the profile token that visitors have too. */
  authMethod?: 'firebase' | 'profile';
  cachePolicy?: CachePolicy;
  /** Whether a reply has the expected shape. If not, the request has failed, and the reply is never cached. */
  fits?: (data: unknown) => boolean;
  signal?: AbortSignal;
}

export interface HttpRequest {
  /** Absolute, without a query. */
  url: string;
  method: 'GET' | 'POST' | 'PUT' | 'PATCH';
  options: HttpRequestOptions;
}

export interface HttpResponse<Data = unknown> {
  data: Data;
}
