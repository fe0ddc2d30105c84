import type { Subscription } from 'app/services/account/Subscription';

/** The plan asks for a second value, such as the company e-mail. */
export function isValidationCodeStep(subscription?: Subscription): boolean {
  return Boolean(subscription?.plan.validationField);
}
