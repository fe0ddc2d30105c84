import type { HttpRequest } from './HttpRequest';

export function withHeaders(request: HttpRequest, headers: Record<string, string>): HttpRequest {
  return { ...request, options: { ...request.options, headers } };
}
