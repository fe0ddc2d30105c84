import { HttpRequestError } from 'app/config/http-errors/legacy-http/HttpRequestError';

/** The refusal of a company code whose plan is on the account. */
export function isPlanAlreadyAdded(error: unknown): boolean {
  return error instanceof HttpRequestError && error.json.message === 'CorporateSubscriptionAlreadyAdded';
}
