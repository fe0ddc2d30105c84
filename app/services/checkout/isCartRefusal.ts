import { HttpRequestError } from 'app/config/http-errors/legacy-http/HttpRequestError';

const REFUSALS = [400, 404, 409, 410, 422];

/** The server has said no to the cart itself, or to the time that it is for, so asking again would change nothing. */
export function isCartRefusal(error: unknown): boolean {
  return error instanceof HttpRequestError && REFUSALS.includes(error.statusCode);
}
