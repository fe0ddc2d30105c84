import type { RootState } from 'app/store/RootState';
import { companyPlansSelector } from './accountSelectors';

const plansOfType = (state: RootState, coordinatedCareType: string) =>
  (companyPlansSelector(state) ?? []).filter(({ plan }) => plan?.coordinatedCareType === coordinatedCareType);

/** Of the first company plan of this type, such as "screening", whatever its status. */
export const subscriptionIdWithCoordinatedCareTypeSelector = (coordinatedCareType: string) => (state: RootState) =>
  plansOfType(state, coordinatedCareType)[0]?.id;

export const activeSubscriptionWithCoordinatedCareTypeSelector = (coordinatedCareType: string) => (state: RootState) =>
  plansOfType(state, coordinatedCareType).find(({ plan }) => plan.active);
