import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { useAbTest } from 'app/config/remote-config/useAbTest';
import { useVisibilityState } from 'app/hooks/useVisibilityState';
import { useOnboardingActionTracker } from 'app/screens/welcome/trackers/useOnboardingActionTracker';
import { useEffect, useState } from 'react';
import { Animated, Keyboard, StyleSheet } from 'react-native';
import { TermsSheet } from './corporate/terms/TermsSheet';
import { useCheckIsSubscriptionActive } from './corporate/useCheckIsSubscriptionActive';
import { canSkipFlow } from './flows/canSkipFlow';
import type { WelcomeStep } from './flows/WelcomeSteps';
import { OnboardingNavBar } from './layout/OnboardingNavBar';
import { OnboardingPages } from './layout/OnboardingPages';
import { useAnimatedOnboarding } from './layout/useAnimatedOnboarding';
import type { StepArguments } from './StepArguments';
import { useFlowSteps } from './useFlowSteps';
import { useWelcomeContext } from './useWelcomeContext';
import { WelcomeOnboardingContext } from './WelcomeOnboardingContext';

interface IWelcomeOnboardingProviderProps {
  onClose?: (step: WelcomeStep) => void;
  testID?: string;
}

/** Lays a run out, and holds the hooks of its flows for their pages. */
export function WelcomeOnboardingProvider({
  onClose,
  testID = 'WelcomeOnboardingProvider',
}: IWelcomeOnboardingProviderProps) {
  const { flowContext, currentFlow, currentStep, currentIndex, progress, subscription, setState, onFinishStep } =
    useWelcomeContext();
  const [isReady, setIsReady] = useState(false);
  const pager = useAnimatedOnboarding(isReady);
  const sheet = useVisibilityState();
  const tracker = useOnboardingActionTracker(flowContext);
  const phoneSwitch = useAbTest(RemoteConfigKeys.WelcomeFlowSkipPhoneFlowAB);
  const othersSwitch = useAbTest(RemoteConfigKeys.WelcomeFlowSkipAB);

  useEffect(() => setIsReady(true), []);

  function goToNextFlow(skipped = false) {
    const next = currentFlow && onFinishStep(currentFlow, skipped);
    if (next) pager.goToScreen(next.currentStep);
  }

  function completeItLater() {
    tracker.skipFlow({ flow: currentFlow?.name, step: currentStep });
    goToNextFlow(true);
  }

  function openBottomSheet() {
    Keyboard.dismiss();
    sheet.setVisible();
  }

  const step: StepArguments = {
    flowContext,
    isReady,
    goToScreen: pager.goToScreen,
    goToNextScreen: pager.goToNextScreen,
    goToNextFlow,
    openBottomSheet,
    closeBottomSheet: sheet.setHidden,
  };
  const flowSteps = useFlowSteps(step);
  const isCheckingPlans = useCheckIsSubscriptionActive(step);

  const onboarding = {
    ...step,
    ...flowSteps,
    subscription,
    currentIndex,
    currentStep,
    progress,
    setState,
    goToPreviousScreen: pager.goToPreviousScreen,
    isBottomSheetOpen: sheet.visible,
    canSkipFlow: canSkipFlow(currentFlow, { phone: phoneSwitch.value, others: othersSwitch.value }),
    completeItLater,
  };

  return (
    <WelcomeOnboardingContext value={onboarding}>
      <Animated.View style={[styles.screen, { backgroundColor: pager.backgroundColorAnimation }]} testID={testID}>
        <OnboardingNavBar pager={pager} onClose={onClose} />
        <OnboardingPages pager={pager} isWaiting={!isReady || isCheckingPlans} />
        <TermsSheet />
      </Animated.View>
    </WelcomeOnboardingContext>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
