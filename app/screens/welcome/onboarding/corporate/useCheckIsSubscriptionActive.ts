import { WOnboardingFlows } from 'app/screens/welcome/onboarding/flows/WOnboardingFlows';
import type { StepArguments } from 'app/screens/welcome/onboarding/StepArguments';
import { useWelcomeContext } from 'app/screens/welcome/onboarding/useWelcomeContext';
import { accountSignUpSelector, companyPlansSelector } from 'app/store/account/accountSelectors';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { useEffect, useEffectEvent } from 'react';
import { useCurrentSubscription } from './useCurrentSubscription';

/** Skips the company's flow for somebody whose benefit is active. True while the pages have to wait for the plans. */
export function useCheckIsSubscriptionActive({ goToNextFlow, closeBottomSheet }: StepArguments): boolean {
  const { currentFlow } = useWelcomeContext();
  const subscription = useCurrentSubscription();
  const companyPlans = useAppSelector(companyPlansSelector) ?? [];
  const { isLoadingSubscription, isLoadingCorporateSubscription } = useAppSelector(accountSignUpSelector);

  const isActive = [subscription, ...companyPlans].some((plan) => plan?.status === 'active');
  const isPassedOver = isActive && currentFlow?.name === WOnboardingFlows.B2BActivation;

  const passOver = useEffectEvent(() => {
    closeBottomSheet();
    goToNextFlow();
  });
  useEffect(() => {
    if (isPassedOver) passOver();
  }, [isPassedOver]);

  return isPassedOver || isLoadingSubscription || isLoadingCorporateSubscription;
}
