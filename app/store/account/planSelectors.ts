import type { Subscription } from 'app/services/account/Subscription';
import type { RootState } from 'app/store/RootState';
import { createSelector } from 'reselect';
import {
  accountSearchIsBlockedSelector,
  companyPlansSelector,
  currentUserSelector,
  subscriptionSelector,
} from './accountSelectors';

/** Until the plans have come, nobody can say whom a signed-in person may see, or at what price. */
export const arePlansAwaitedSelector = (state: RootState) =>
  currentUserSelector(state) !== undefined && companyPlansSelector(state) === undefined;

/** Whether the user may choose a professional. If not, no screen should recommend one. */
export const isSearchOpenSelector = (state: RootState) =>
  !arePlansAwaitedSelector(state) && !accountSearchIsBlockedSelector(state).searchIsBlocked;

/** A company plan that is still to activate counts once its holder has been validated. */
const isHeld = ({ status, validationCode }: Subscription) =>
  status === 'active' || (status === 'incomplete' && Boolean(validationCode));

export const hasCorporateSubscriptionsSelector = (state: RootState) =>
  companyPlansSelector(state)?.some(isHeld) ?? false;

/** Whether the user has a periodic plan of their own. */
export const hasBtcSubscriptionsSelector = (state: RootState) =>
  subscriptionSelector(state).data?.some(({ status }) => status === 'active' || status === 'incomplete') ?? false;

/** Whether the user has a plan with coordinated care, and can pay for sessions only through that plan. */
export const hasCoordinatedCareSubOnlyWithSubSelector = (state: RootState) =>
  companyPlansSelector(state)?.some(
    (subscription) =>
      isHeld(subscription) && subscription.plan.coordinatedCareType && subscription.plan.paymentOnlyWithSub,
  ) ?? false;

/** The company subscriptions that take dependents, whatever their status, and their plans. */
export const beneficiaryPlansSelector = createSelector(companyPlansSelector, (companyPlans) => {
  const subscriptions = companyPlans?.filter(({ plan }) => plan.dependentsPlanId);
  return { subscriptions, plans: subscriptions?.length ? subscriptions.map(({ plan }) => plan) : undefined };
});

export const hasActiveCorpSubsWithoutCoordinatedCareSelector = createSelector(
  (state: RootState) => state.account.corporateSubscriptions,
  ({ data = [], isLoading = false }) => ({
    hasActiveCorporateSubscriptions: data.some(({ status, plan }) => status === 'active' && !plan?.coordinatedCareType),
    isLoading,
  }),
);
