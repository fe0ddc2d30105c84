import { HttpRequestError } from 'app/config/http-errors/legacy-http/HttpRequestError';
import { HttpRequestConnectionError } from 'app/config/http-errors/sdk/HttpRequestConnectionError';
import { HttpRequestError as SdkRequestError } from 'app/config/http-errors/sdk/HttpRequestError';

export interface BookingFailure {
  text: string;
  /** The HTTP status: 409 when the time was taken meanwhile. */
  code?: number;
}

/** What to say of a booking or a cart that could not be made. The text is never empty. */
export function describeBookingFailure(error: unknown, genericText: string): BookingFailure {
  if (error instanceof HttpRequestError) {
    const { messageI18n, message, statusCode } = error.json;
    return { text: messageI18n || message || genericText, code: statusCode };
  }
  // The SDK's messages name addresses and statuses, and are for the log alone.
  if (error instanceof SdkRequestError) return { text: genericText, code: error.status };
  if (error instanceof HttpRequestConnectionError) return { text: genericText };
  return { text: (error instanceof Error && error.message) || genericText };
}
