import type { Subscription } from 'app/services/account/Subscription';
import type { RootState } from 'app/store/RootState';
import { companyPlansSelector } from './accountSelectors';

const plansOfType = (state: RootState, coordinatedCareType: string) =>
  (companyPlansSelector(state) ?? []).filter(({ plan }) => plan?.coordinatedCareType === coordinatedCareType);

/** The id of the first company plan of this type, such as "screening", whatever its status. */
export const subscriptionIdWithCoordinatedCareTypeSelector = (coordinatedCareType: string) => (state: RootState) =>
  plansOfType(state, coordinatedCareType)[0]?.id;

export const activeSubscriptionWithCoordinatedCareTypeSelector = (coordinatedCareType: string) => (state: RootState) =>
  plansOfType(state, coordinatedCareType).find(({ plan }) => plan.active);

/** The active screening plan; none while the plans load. */
export const screeningSubSelector = (state: RootState) =>
  state.account.corporateSubscriptions.isLoading
    ? undefined
    : plansOfType(state, 'screening').find(({ status }) => status === 'active');

/** Whether the plan's current period still lacks its screening session. */
export const hasPendingScreeningSessionToScheduleSelector =
  (subscription?: Pick<Subscription, 'currentPeriodStartsAt'>) =>
  ({ appointments }: Pick<RootState, 'appointments'>): boolean => {
    if (!subscription?.currentPeriodStartsAt || appointments.isLoading) return false;
    const periodStart = Date.parse(subscription.currentPeriodStartsAt);
    return !appointments.items?.some(
      ({ createdAt = '', status, subscription: paidBy }) =>
        Date.parse(createdAt) > periodStart && status !== 'cancelled' && paidBy?.coordinatedCareType === 'screening',
    );
  };
