import type { Identifier } from 'app/services/Identifier';

/** Whether the flow after the onboarding is to be offered, and with what. */
export interface PostOnboardingResource {
  data?: {
    shouldDisplay?: boolean;
    flowName?: string;
    subscriptionId?: Identifier;
    validationField?: { type: string };
    acceptanceTermsText?: string;
  };
}
