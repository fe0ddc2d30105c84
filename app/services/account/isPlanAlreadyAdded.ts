import { HttpRequestError } from 'app/config/http-errors/legacy-http/HttpRequestError';

/** The refusal of a company code whose plan the account has. The answer to an earlier try may have been lost. */
export function isPlanAlreadyAdded(error: unknown): error is HttpRequestError {
  return error instanceof HttpRequestError && error.json.message === 'CorporateSubscriptionAlreadyAdded';
}
