import { HttpRequestError, NOT_FOUND } from 'app/config/http-errors/legacy-http/HttpRequestError';

const REFUSALS = [400, 409, 410, 422];

/** Whether the server has refused what it was asked for, such as a cart or a session's time. */
export function isRefusal(error: unknown): boolean {
  // "Not found" is told by its type, since a proxy's page may have status 404 too.
  return error instanceof HttpRequestError && (error.type === NOT_FOUND || REFUSALS.includes(error.statusCode));
}
