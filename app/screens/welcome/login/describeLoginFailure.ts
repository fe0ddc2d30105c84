import { getErrorMessage } from 'app/components/forms/getErrorMessage';
import { getFormError } from 'app/components/forms/getFormError';
import { ERROR_CODE } from 'app/config/account/ERROR_CODE';
import { INCOMPLETE_REQUEST, UNKNOWN_SERVER_ERROR } from 'app/config/http-errors/legacy-http/HttpRequestError';
import { LoginFailure } from 'app/services/session/LoginFailure';
import type { LoginErrors } from './LoginErrors';

interface FailureDescription {
  general?: string;
  /** The text for a wrong e-mail or password. It stands under neither field, which would tell who has an account. */
  sensitiveMessage?: string;
}

export function describeLoginFailure(failure: unknown): FailureDescription {
  const code = codeOf(failure);
  let errors: LoginErrors = {};
  getFormError('login', code, errors, (assigned) => {
    errors = assigned;
  });
  if (errors.general) return { general: code };
  return { sensitiveMessage: getErrorMessage('login', errors, errors.email ? 'email' : 'password') };
}

function codeOf(failure: unknown): string {
  // A server that is down or out of reach says nothing about the password, whatever code its failure carries.
  const isAnswer =
    failure instanceof LoginFailure && failure.type !== INCOMPLETE_REQUEST && failure.type !== UNKNOWN_SERVER_ERROR;
  return isAnswer ? failure.code : ERROR_CODE.API_UNKNOWN;
}
