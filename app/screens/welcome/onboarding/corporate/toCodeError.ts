import { getIsErrorMessage } from 'app/components/forms/getIsErrorMessage';
import { HttpRequestError } from 'app/config/http-errors/legacy-http/HttpRequestError';
import type { B2bField } from './B2bCodes';

/** Why the server refused the entry. `undefined` after a lost connection or a server fault: the code may be good. */
export function toCodeError(error: unknown, field: B2bField): string | undefined {
  if (!(error instanceof HttpRequestError) || error.statusCode < 400 || error.statusCode >= 500) return undefined;
  return getIsErrorMessage('b2bActivation', error.json.message, field)?.code ?? 'wrong';
}
