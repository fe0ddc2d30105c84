import { HttpRequestError } from 'app/config/http-errors/legacy-http/HttpRequestError';
import { HttpRequestError as SdkRequestError } from 'app/config/http-errors/sdk/HttpRequestError';
import { serverTextOf } from 'app/services/serverTextOf';

export interface BookingFailure {
  text: string;
  /** The HTTP status: 409 when the time was taken meanwhile. */
  code?: number;
}

/** What to say of a booking or a cart that could not be made. An error's own message is for the log alone. */
export function describeBookingFailure(error: unknown, genericText: string): BookingFailure {
  const text = serverTextOf(error) || genericText;
  if (error instanceof HttpRequestError) return { text, code: error.json.statusCode };
  return { text, code: error instanceof SdkRequestError ? error.status : undefined };
}
