import { useProgressTrackWidth } from 'app/components/step-layout/useProgressTrackWidth';
import { useBackKey } from 'app/hooks/useBackKey';
import { type WelcomeStep, WelcomeSteps } from 'app/screens/welcome/onboarding/flows/WelcomeSteps';
import { useWelcomeContext } from 'app/screens/welcome/onboarding/useWelcomeContext';
import { useTransitionTo } from 'mobile-ui/animation/useTransitionTo';
import { interpolateColors } from 'mobile-ui/buttons/interpolateColors';
import { LightThemeColors } from 'mobile-ui/colors/Color';
import { PAGE_TURN_MS } from 'mobile-ui/pager/PAGE_TURN_MS';
import { useEffect, useState } from 'react';
import { Easing } from 'react-native';
import { AnimatedNavBarStepsBGColor } from './AnimatedNavBarStepsBGColor';
import { percentAtPage } from './percentAtPage';

export type OnboardingPager = ReturnType<typeof useAnimatedOnboarding>;

interface IMove {
  step: WelcomeStep;
  onArrived?: () => void;
}

const WITH_THE_PAGE = { duration: PAGE_TURN_MS, easing: Easing.linear };
const PAGE_COLORS = { inputRange: [0, 1], outputColorRange: [LightThemeColors.White, LightThemeColors.Primary] };

/** Turns the pages, and with them the progress bar and the colour. A step becomes current when its page has arrived. */
export function useAnimatedOnboarding(isReady: boolean) {
  const flow = useWelcomeContext();
  const { steps, currentStep = WelcomeSteps.Finishing, backBlockedSteps, isLoading, totalCompleted, totalSteps } = flow;
  const [move, setMove] = useState<IMove>();
  const shownStep = move?.step ?? currentStep;
  const page = Math.max(steps.indexOf(shownStep), 0);
  const disabledGoBack = backBlockedSteps.includes(currentStep);

  const percent = totalCompleted === totalSteps ? 100 : percentAtPage(flow, page);
  const trackWidth = useProgressTrackWidth();
  const animationProgressSize = useTransitionTo(isReady ? (trackWidth * percent) / 100 : 0, WITH_THE_PAGE);
  const animationColor = useTransitionTo(AnimatedNavBarStepsBGColor[shownStep], WITH_THE_PAGE);

  function goToScreen(step: WelcomeStep = currentStep, onArrived?: () => void) {
    if (steps.includes(step)) setMove({ step, onArrived });
  }

  function goBy(pages: number, from: WelcomeStep, onArrived?: () => void) {
    const step = steps[steps.indexOf(from) + pages];
    if (step) goToScreen(step, onArrived);
  }

  function goToPreviousScreen() {
    if (!move) goBy(-1, currentStep);
  }

  function onPageSettled() {
    if (!move) return;
    setMove(undefined);
    flow.setCurrentStep(move.step);
    move.onArrived?.();
  }

  // A move to the page that is there already has nothing to wait for.
  useEffect(() => {
    if (move?.step === currentStep) onPageSettled();
  });

  // Not while the login or the support page lies on top: the key is theirs then.
  useBackKey(() => {
    if (isLoading || move) return true;
    // The first page of the modal has nothing behind it to guard: there the key closes, as the bar's button does.
    if (flow.flowContext === 'profile' && page === 0) return false;
    if (disabledGoBack) return true;
    goToPreviousScreen();
    return page > 0;
  });

  return {
    page,
    percent,
    onPageSettled,
    animationProgressSize,
    animationColor,
    backgroundColorAnimation: interpolateColors(animationColor, PAGE_COLORS),
    goToScreen,
    goToNextScreen: (step: WelcomeStep = currentStep, onArrived?: () => void) => goBy(1, step, onArrived),
    goToPreviousScreen,
    disabledGoBack,
  };
}
