import { LatePartMissing } from 'app/platform/latePart';
import { errorCodeOf } from './errorCodeOf';

/** The identity provider failed for lack of a connection: to its server, or to the script that holds its SDK. */
export function isIdentityUnreachable(error: unknown): boolean {
  return error instanceof LatePartMissing || errorCodeOf(error) === 'auth/network-request-failed';
}
