import type { AuthErrorName } from 'app/components/auth/AUTH_ERROR_KEYS';
import { AuthenticationError } from 'app/components/auth/AuthenticationError';
import { ProfileUpdateError } from 'app/components/auth/ProfileUpdateError';

/** "refused" is for the person to put right: a wrong number or code. "integration" and "not-saved" are on our side. */
export type PhoneErrorKind = 'refused' | 'integration' | 'not-saved' | 'unknown';

const INTEGRATION_ERRORS: AuthErrorName[] = [
  'authMissingClientIdentifier',
  'authOperationNotAllowed',
  'authQuotaExceeded',
  'authUnknown',
];

export function classifyPhoneError(error: unknown): PhoneErrorKind {
  if (error instanceof ProfileUpdateError) return 'not-saved';
  if (!(error instanceof AuthenticationError)) return 'unknown';
  return INTEGRATION_ERRORS.includes(error.name) ? 'integration' : 'refused';
}
