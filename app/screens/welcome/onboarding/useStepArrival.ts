import { useWhenInFront } from 'app/navigation/whenInFront';
import { useEffect, useEffectEvent } from 'react';
import type { WelcomeStep } from './flows/WelcomeSteps';
import { useWelcomeContext } from './useWelcomeContext';

/**
 * For a page: runs when its step becomes the current one, and when the page is drawn anew after a skeleton. A page that
 * arrives beneath another screen takes no focus from there.
 */
export function useStepArrival(step: WelcomeStep, onArrival: () => void): void {
  const isCurrent = useWelcomeContext().currentStep === step;
  const whenInFront = useWhenInFront();
  const arrive = useEffectEvent(() => whenInFront(onArrival));
  useEffect(() => {
    if (isCurrent) arrive();
  }, [isCurrent]);
}
