import type { Identifier } from 'app/services/Identifier';
import type { UserSubscription } from 'app/services/professionals/Professional';

export const PROFESSIONAL_DETAILS_NAV = 'professionalDetailsNav';
export const PROFESSIONAL_DETAILS_SCREEN = 'professionalDetails';
export const RATINGS_SCREEN = 'ratings';

export interface ProfessionalDetailsParams {
  /** Wins over `id`. */
  slug?: string;
  id?: Identifier;
  /** The plan that prices the sessions; without it, the one chosen in the search. */
  selectedSubscriptionId?: Identifier | null;
  /** The search's cards send it; the profile asks for the prices itself. */
  userSubscription?: UserSubscription;
  /** The day whose free times are shown first, in ISO 8601. */
  date?: string;
  from?: string;
  widget?: string;
}

declare module 'app/navigation/RouteParams' {
  interface RouteParams {
    [PROFESSIONAL_DETAILS_SCREEN]: ProfessionalDetailsParams;
  }
}
