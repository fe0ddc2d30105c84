import { HttpRequestError, NOT_FOUND } from 'app/config/http-errors/legacy-http/HttpRequestError';

const REFUSALS = [400, 409, 410, 422];

/** Whether the server has refused the cart itself, or the session's time, so that asking again would change nothing. */
export function isCartRefusal(error: unknown): boolean {
  // "Not found" is told by its type, since a proxy's page may have status 404 too.
  return error instanceof HttpRequestError && (error.type === NOT_FOUND || REFUSALS.includes(error.statusCode));
}
