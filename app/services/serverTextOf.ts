import { HttpRequestError } from 'app/config/http-errors/legacy-http/HttpRequestError';
import { HttpRequestError as SdkRequestError } from 'app/config/http-errors/sdk/HttpRequestError';
import {
  ERROR_SUB_OVERLAPPING,
  subscriptionOverlappingPayload,
} from 'app/services/legacy-http/subscriptionOverlappingPayload';
import { withZone } from 'app/services/withZone';

/**
 * Why the server refused a press. A server that fails itself (500 and above) has no reason to give: its text says only that
 * something went wrong, and the screen's own text says more.
 */
export function refusalOf(error: unknown): string | undefined {
  const isServersFault = error instanceof HttpRequestError && error.statusCode >= 500;
  return isServersFault ? undefined : serverTextOf(error);
}

/** What the server wrote for the user about a failed request of either client. */
export function serverTextOf(error: unknown): string | undefined {
  if (error instanceof SdkRequestError) return error.userText;
  if (!(error instanceof HttpRequestError)) return undefined;
  const { message, messageI18n, data } = error.json;
  if (typeof messageI18n !== 'string') return undefined;
  if (message !== ERROR_SUB_OVERLAPPING || !data) return messageI18n;
  return subscriptionOverlappingPayload(messageI18n, {
    lastAppointment: withZone(String(data.lastAppointment)),
    nextAvailable: withZone(String(data.nextAvailable)),
  });
}
