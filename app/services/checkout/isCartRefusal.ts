import { HttpRequestError } from 'app/config/http-errors/legacy-http/HttpRequestError';

const REFUSALS = [400, 404, 409, 410, 422];

/** Whether the server has refused the cart itself, or the session's time, so that asking again would change nothing. */
export function isCartRefusal(error: unknown): boolean {
  return error instanceof HttpRequestError && REFUSALS.includes(error.statusCode);
}
