import { ERROR_CODE } from 'app/config/account/ERROR_CODE';
import { BAD_REQUEST, type HttpErrorType, HttpRequestError } from 'app/config/http-errors/legacy-http/HttpRequestError';
import { errorCodeOf } from './errorCodeOf';

/** Why a sign-in failed. It is no `HttpRequestError`, so the store never answers it with a sign-out. */
export class LoginFailure extends Error {
  override readonly name = 'LoginFailure';

  constructor(
    readonly type: HttpErrorType,
    /** One of `ERROR_CODE`, or a code of the identity provider. */
    readonly code: string,
  ) {
    super(`The sign-in failed: ${type}, ${code}`);
  }

  static from(error: unknown, codeIfNone: string = ERROR_CODE.WRONG_USERNAME): LoginFailure {
    if (error instanceof LoginFailure) return error;
    const type = error instanceof HttpRequestError ? error.type : BAD_REQUEST;
    return new LoginFailure(type, errorCodeOf(error) ?? codeIfNone);
  }
}
