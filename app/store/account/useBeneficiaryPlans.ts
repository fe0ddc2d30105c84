import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { beneficiaryPlansSelector } from './planSelectors';

/** The company subscriptions that take dependents. `plans` is absent while there is none. */
export function useBeneficiaryPlans() {
  return useAppSelector(beneficiaryPlansSelector);
}

export function useDependentInvitationMenu() {
  const { subscriptions = [] } = useBeneficiaryPlans();
  return { isDependentInvitationOn: subscriptions.some(({ status }) => status === 'active') };
}
