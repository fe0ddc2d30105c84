export interface SubscriptionPlan {
  id: string;
  name: string;
  /** "corporate_subscription", "discount_subscription", or a kind of periodic plan. */
  type: string;
  active?: boolean;
  /** "master" or "screening" for a plan with coordinated care. */
  coordinatedCareType?: string | null;
  /** A user with this plan can pay for sessions only through it. */
  paymentOnlyWithSub?: boolean;
  /** The terms have to be accepted before the plan can be used. */
  acceptTerms?: boolean;
  /** Markdown. */
  acceptanceTermsText?: string;
  /** What the activation asks for, such as "email" or "fiscalId". */
  validationField?: string | null;
  validationFieldDescription?: string;
  dependentsPlanId?: string | null;
  acceptRecurringSchedule?: boolean;
  imageUrl?: string;
  price?: number;
  currency?: string;
  period?: { period: string };
  /** `maxPrice` is the highest price of an hour that the plan covers. */
  products?: { rules?: { maxPrice?: number }[] }[];
  definition?: { description?: string; imageUrl?: string; totalCredits?: number };
}

export interface Subscription {
  id: string;
  /** Some replies have this id too. It is then the valid one, not `id`. */
  subscriptionId?: string;
  planId: string;
  /** "active", "incomplete" (a company plan still to activate), "canceled" and others. */
  status: string;
  active?: boolean;
  validationCode?: string | null;
  acceptedTermsAt?: string | null;
  /** The status, as the replies to an activation name it. */
  stats?: string;
  createdAt?: string;
  currentPeriodStartsAt?: string;
  /** From when a membership's credits can be used. */
  billingCycleAnchor?: string;
  currentPeriodEndsAt?: string;
  canceledAt?: string | null;
  credits?: { available: number };
  plan: SubscriptionPlan;
}

export interface SubscriptionsResponse {
  corporate: Subscription[];
  /** The periodic plans. */
  subscriptions: Subscription[];
}
