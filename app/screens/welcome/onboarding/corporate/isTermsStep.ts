import type { Subscription } from 'app/services/account/Subscription';
import { isSubscriptionTerms } from './isSubscriptionTerms';
import { isValidationCodeStep } from './isValidationCodeStep';

/** Whether going on from the validation page accepts the terms too. */
export function isTermsStep(subscription: Subscription): boolean {
  const isValidated = Boolean(subscription.validationCode) || isValidationCodeStep(subscription);
  return isValidated && isSubscriptionTerms(subscription);
}
