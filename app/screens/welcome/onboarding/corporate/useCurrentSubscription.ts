import { useWelcomeContext } from 'app/screens/welcome/onboarding/useWelcomeContext';
import type { Subscription } from 'app/services/account/Subscription';
import { companyPlansSelector } from 'app/store/account/accountSelectors';
import { useAppSelector } from 'app/store/hooks/useAppSelector';

/** The benefit whose activation is under way: as the account lists it, or else as the onboarding has stored it. */
export function useCurrentSubscription(): Subscription | undefined {
  const { subscription: stored } = useWelcomeContext();
  const companyPlans = useAppSelector(companyPlansSelector);
  return stored && (companyPlans?.find(({ id }) => id === stored.id) ?? stored);
}
