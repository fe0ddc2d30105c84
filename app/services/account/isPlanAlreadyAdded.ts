import { HttpRequestError } from 'app/config/http-errors/legacy-http/HttpRequestError';

/** Whether the server has refused a company code because its plan is already on the account. */
export function isPlanAlreadyAdded(error: unknown): boolean {
  return error instanceof HttpRequestError && error.json.message === 'CorporateSubscriptionAlreadyAdded';
}
