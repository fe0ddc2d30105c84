import type { AccountProfile } from 'app/services/account/AccountProfile';
import type { Subscription } from 'app/services/account/Subscription';
import type { SessionUser } from 'app/services/session/SessionUser';

export interface SessionState {
  data?: SessionUser;
  profile?: AccountProfile;
  /** A sign-in, sign-up or restore is running. */
  isLoading: boolean;
  emailAlreadyExists: boolean;
  /** `true` after a failure that its screen reports by itself. */
  error?: unknown;
  errorCode?: string;
  /** From the sign-up until the triage bot has been told of it. */
  newAccount?: boolean;
}

interface PlanList {
  data?: Subscription[];
  isLoading: boolean;
  error?: unknown;
}

export interface ReferralCode {
  signUpCode: string;
  validationCode?: string;
}

export interface AccountState {
  session: SessionState;
  /** The periodic plans. */
  subscriptions: PlanList & { isCancelling: boolean };
  corporateSubscriptions: PlanList & { warnAboutSubscriptionActivation: boolean };
  /** The company plan that was fetched by its id. */
  activateSubscription?: Subscription;
  /** A code that waits for its owner to sign in. */
  activateReferralCode?: ReferralCode;
  /** When that code was opened, in milliseconds. */
  referralCodeOpenedAt?: number;
  /** The professional whose invitation the user followed. */
  activateContactId?: { contactId: string };
  suggestedPlan: { data?: Subscription['plan']; isLoading: boolean; error?: unknown };
}
