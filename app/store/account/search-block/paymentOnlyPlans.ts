import type { Subscription } from 'app/services/account/Subscription';

export function isPaymentOnly({ plan }: Subscription): boolean {
  return plan.type === 'corporate_subscription' && Boolean(plan.paymentOnlyWithSub);
}

export function awaitsActivation({ status, plan, validationCode, acceptedTermsAt }: Subscription): boolean {
  if (status !== 'incomplete') return false;
  if (!plan.acceptTerms) return true;
  const hasReachedTerms = !plan.validationField || Boolean(validationCode);
  return hasReachedTerms && !acceptedTermsAt;
}
