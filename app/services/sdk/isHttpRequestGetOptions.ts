import type { HttpRequestOptions, QueryParams } from './HttpRequest';

export function isHttpRequestGetOptions(
  options: HttpRequestOptions,
): options is HttpRequestOptions & { params: QueryParams } {
  return options.params !== undefined;
}
