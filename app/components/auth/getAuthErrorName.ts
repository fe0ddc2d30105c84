import type { AuthErrorName } from './AUTH_ERROR_KEYS';

/** Codes whose name does not follow from their spelling. The provider's SDKs differ in some of them. */
const IRREGULAR_NAMES: Record<string, AuthErrorName> = {
  'auth/account-exists-with-different-credential': 'authCredentialAlreadyInUse',
  'auth/code-expired': 'authSessionExpired',
  'auth/email-already-in-use': 'authEmailAlreadyExists',
  'auth/internal-error': 'authUnknown',
  'auth/invalid-credential': 'authInvalidCredentials',
  'auth/network-request-failed': 'authUnknown',
  'auth/no-current-user': 'authNotLoggedIn',
};

/** "auth/too-many-requests" gives "authTooManyRequests". Not every result is a name of `AUTH_ERROR_KEYS`. */
export function getAuthErrorName(code: string): string {
  return IRREGULAR_NAMES[code] ?? code.replace(/[/-](\w)/g, (_match, letter: string) => letter.toUpperCase());
}
