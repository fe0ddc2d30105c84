import { I18n } from 'app/config/translations/I18n';
import { isIdentityError } from 'app/platform/isIdentityError';
import { LoginFailure } from 'app/services/session/LoginFailure';
import { isRecord } from 'app/utils/isRecord';
import { AUTH_ERROR_KEYS, type AuthErrorName } from './AUTH_ERROR_KEYS';
import { getAuthErrorName } from './getAuthErrorName';

/** A known failure of signing up, signing in or confirming a phone. Its message is ready to show. */
export class AuthenticationError extends Error {
  constructor(
    override readonly name: AuthErrorName,
    message: string,
  ) {
    super(message);
  }

  /** Turns an error's name, or a caught value, into an error for the user: an `AuthenticationError` if it is known. */
  static getByErrorCode(failure?: unknown): Error {
    if (!failure) return named('authUnknown');
    if (typeof failure === 'string') return named(isKnown(failure) ? failure : 'authUnknown');
    if (isRecord(failure) && isRecord(failure.json) && 'messageI18n' in failure.json) {
      return new Error(String(failure.json.messageI18n ?? ''));
    }
    // The message of a LoginFailure is written for the log.
    if (!(failure instanceof Error) || failure instanceof LoginFailure) return new Error(I18n.t('UTILS.ERROR_UNKNOWN'));
    if (!isIdentityError(failure)) return failure;

    const name = getAuthErrorName(failure.code);
    return isKnown(name) ? named(name) : new Error(failure.message);
  }
}

function isKnown(name: string): name is AuthErrorName {
  return Object.hasOwn(AUTH_ERROR_KEYS, name);
}

function named(name: AuthErrorName): AuthenticationError {
  return new AuthenticationError(name, I18n.t(`ERRORS.${AUTH_ERROR_KEYS[name]}`));
}
