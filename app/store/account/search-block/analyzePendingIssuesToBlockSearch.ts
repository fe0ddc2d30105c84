import type { Subscription } from 'app/services/account/Subscription';
import { PendingBlockSearch } from './PendingBlockSearch';
import { awaitsActivation, isPaymentOnly } from './paymentOnlyPlans';

export interface SearchBlock {
  searchIsBlocked: boolean;
  searchBlockType: PendingBlockSearch | undefined;
  isPendentCoordinatedCare: boolean;
}

export function analyzePendingIssuesToBlockSearch(
  companyPlans: Subscription[] = [],
  canAnswerScreening = false,
): SearchBlock {
  const isPendentCoordinatedCare = hasOnlyMasterCarePlans(companyPlans);
  const searchBlockType = isPendentCoordinatedCare ? careBlock(canAnswerScreening) : activationBlock(companyPlans);
  return { searchIsBlocked: searchBlockType !== undefined, searchBlockType, isPendentCoordinatedCare };
}

function hasOnlyMasterCarePlans(companyPlans: Subscription[]): boolean {
  const carePlans = companyPlans.filter(({ status, plan }) => status === 'active' && plan.coordinatedCareType);
  return carePlans.length > 0 && carePlans.every(({ plan }) => plan.coordinatedCareType === 'master');
}

function careBlock(canAnswerScreening: boolean): PendingBlockSearch {
  return canAnswerScreening
    ? PendingBlockSearch.CoordinatedCarePendentScreening
    : PendingBlockSearch.CoordinatedCareSearchBlocked;
}

function activationBlock(companyPlans: Subscription[]): PendingBlockSearch | undefined {
  const isPending = companyPlans.filter(isPaymentOnly).some(awaitsActivation);
  return isPending ? PendingBlockSearch.PaymentOnlyWithSubActivation : undefined;
}
