/** For each authentication error the translation key of its text, below "ERRORS". */
export const AUTH_ERROR_KEYS = {
  authNotLoggedIn: 'FIREBASE.USER_NOT_LOGGED_IN',
  authTooManyRequests: 'FIREBASE.TOO_MANY_REQUESTS',
  authEmailAlreadyExists: 'FIREBASE.EMAIL_ALREADY_EXISTS',
  authPhoneNumberAlreadyExists: 'FIREBASE.PHONE_NUMBER_ALREADY_EXISTS',
  authInvalidEmail: 'FIREBASE.INVALID_EMAIL',
  authUserDisabled: 'FIREBASE.USER_DISABLED',
  authUserNotFound: 'FIREBASE.USER_NOT_FOUND',
  authWrongPassword: 'FIREBASE.WRONG_PASSWORD',
  authInvalidVerificationCode: 'FIREBASE.INVALID_VERIFICATION_CODE',
  authCredentialAlreadyInUse: 'FIREBASE.CREDENTIAL_ALREADY_IN_USE',
  authInvalidCredentials: 'FIREBASE.INVALID_CREDENTIALS',
  authInvalidPhoneNumber: 'FIREBASE.INVALID_PHONE_NUMBER',
  authMissingPhoneNumber: 'FIREBASE.MISSING_PHONE_NUMBER',
  authQuotaExceeded: 'FIREBASE.QUOTA_EXCEEDED',
  authOperationNotAllowed: 'FIREBASE.OPERATION_NOT_ALLOWED',
  authMissingVerificationId: 'FIREBASE.MISSING_VERIFICATION_ID',
  authMissingVerificationCode: 'FIREBASE.MISSING_VERIFICATION_CODE',
  authMissingClientIdentifier: 'FIREBASE.MISSING_CLIENT_IDENTIFIER',
  authSessionExpired: 'FIREBASE.SESSION_EXPIRED',
  authUnknown: 'FIREBASE.UNKNOWN',
  authPopupClosedByUser: 'FIREBASE.POPUP_CLOSED_BY_USER',
} as const;

export type AuthErrorName = keyof typeof AUTH_ERROR_KEYS;
