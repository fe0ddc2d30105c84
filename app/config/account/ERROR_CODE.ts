/** Why a sign-in or sign-up failed: the `code` of a `LoginFailure`, or the `message` of an error body. */
export const ERROR_CODE = {
  WRONG_USERNAME: 'api/wrong-username',
  API_UNKNOWN: 'api/unknown',
  USER_NOT_FOUND: 'auth/user-not-found',
  WRONG_PASSWORD: 'auth/wrong-password',
  TOO_MANY_REQUESTS: 'auth/too-many-requests',
  UNKNOWN: 'auth/unknown',
  NO_ACCESS: 'auth/no-access',
  EMAIL_ALREADY_EXISTS: 'EmailAlreadyExists',
  EMAIL_NOT_AVAILABLE: 'EmailNotAvailable',
  DEBOUNCE_INVALID_EMAIL: 'DebounceInvalidEmail',
  DUPLICATE_CLIENT_FISCAL_ID: 'DuplicateClientFiscalId',
  DUPLICATE_FOREIGN_CLIENT_FISCAL_ID: 'DuplicateClientForeignFiscalId',
} as const;
