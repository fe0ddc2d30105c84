import type { PostOnboardingData } from 'app/services/post-onboarding/PostOnboardingResource';
import type { IAccount } from 'local-service/data/people';
import type { Service } from 'local-service/Service';
import { canAnswerScreening } from './screenings';
import { companyPlansOf } from './subscriptionsOf';

/** The flow is due while a company plan has steps left, and for those who are still to choose their first steps. */
export function describePostOnboarding(service: Service, account: IAccount): PostOnboardingData {
  const { userId, facts } = account;
  const companyPlans = companyPlansOf(service, userId);
  const unfinished = companyPlans.find(({ status }) => status === 'incomplete');
  const subscription = unfinished ?? companyPlans.at(-1);
  const shouldDisplay = Boolean(unfinished || facts.hasFirstStepsLeft);
  const populationMapping = { shouldDisplay: facts.shouldDisplayPopulationMapping };
  if (!subscription) return { shouldDisplay, flowName: 'b2c', canSkip: true, populationMapping };

  const { id, plan, validationCode, acceptedTermsAt } = subscription;
  const type = validationCode ? undefined : plan.validationField;
  const hasTermsLeft = plan.acceptTerms && !acceptedTermsAt;
  const isScreened = canAnswerScreening(service, account);
  return {
    shouldDisplay,
    flowName: isScreened ? 'b2bCoordinatedCare' : 'b2b',
    subscriptionId: id,
    validationField: type ? { type, description: plan.validationFieldDescription } : undefined,
    acceptanceTermsText: hasTermsLeft ? plan.acceptanceTermsText : undefined,
    activeB2bSubscriptionWithPendentTermAccept: Boolean(hasTermsLeft && validationCode),
    canSkip: !isScreened,
    populationMapping,
  };
}
