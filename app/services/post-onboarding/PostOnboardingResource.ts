import type { Identifier } from 'app/services/Identifier';

export const PostOnboardingFlowNames = { B2c: 'b2c', B2b: 'b2b', B2bCoordinatedCare: 'b2bCoordinatedCare' } as const;

export interface PostOnboardingData {
  shouldDisplay?: boolean;
  flowName?: string;
  /** The company plan concerned. Without it there is nothing to activate or to accept. */
  subscriptionId?: Identifier;
  /** What proves the benefit: "email", "fiscalId", or else a code. */
  validationField?: { type: string; description?: string };
  /** In Markdown. */
  acceptanceTermsText?: string;
  /** Set when a plan in use has terms to accept: true, or the text of the terms. */
  activeB2bSubscriptionWithPendentTermAccept?: boolean | string;
  canSkip?: boolean;
  populationMapping?: { shouldDisplay?: boolean; canSkip?: boolean | null };
}

/** Whether the flow after the onboarding is to be offered, and with what. */
export interface PostOnboardingResource {
  data?: PostOnboardingData;
}
