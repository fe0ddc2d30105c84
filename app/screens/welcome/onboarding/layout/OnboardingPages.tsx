import { LoadingContent } from 'app/screens/welcome/loading/LoadingContent';
import { useWelcomeContext } from 'app/screens/welcome/onboarding/useWelcomeContext';
import { WelcomeOnboardingTestID } from 'app/screens/welcome/onboarding/WelcomeOnboardingTestID';
import { Pager } from 'mobile-ui/pager/Pager';
import type { OnboardingPager } from './useAnimatedOnboarding';

interface IOnboardingPagesProps {
  pager: OnboardingPager;
  /** Shows skeletons in place of the steps. */
  isWaiting: boolean;
}

/** A page for every step of the run. Only those of the current flow hold their screens. */
export function OnboardingPages({ pager, isWaiting }: IOnboardingPagesProps) {
  const { steps, screens, currentFlow, completedSteps } = useWelcomeContext();

  const pages = steps.map((step, index) => {
    const Screen = !isWaiting && currentFlow?.steps.includes(step) ? screens[index] : undefined;
    // A skeleton shimmers, which is wasted on a page out of sight.
    const isBlank = completedSteps.includes(step) || index !== pager.page;
    return { key: step, content: Screen ? <Screen /> : <LoadingContent hideLoading={isBlank} /> };
  });

  return (
    <Pager
      index={pager.page}
      pages={pages}
      onSettled={pager.onPageSettled}
      pageTestID={WelcomeOnboardingTestID.Screen}
    />
  );
}
