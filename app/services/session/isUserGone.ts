import { errorCodeOf } from './errorCodeOf';

const CODES = ['auth/user-disabled', 'auth/user-not-found', 'auth/user-token-expired', 'auth/invalid-user-token'];

/** The identity provider refuses a new token for good: the account was disabled or deleted, or has a new password. */
export function isUserGone(refusal: unknown): boolean {
  return CODES.includes(errorCodeOf(refusal) ?? '');
}
