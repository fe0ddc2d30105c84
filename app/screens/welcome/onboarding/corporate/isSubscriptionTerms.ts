import type { Subscription } from 'app/services/account/Subscription';

/** The plan has terms, with a text to show, that the user has not accepted yet. */
export function isSubscriptionTerms(subscription?: Subscription): boolean {
  if (!subscription || subscription.acceptedTermsAt) return false;
  return Boolean(subscription.plan.acceptTerms && subscription.plan.acceptanceTermsText);
}
