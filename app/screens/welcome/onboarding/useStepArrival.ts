import { useEffect, useEffectEvent } from 'react';
import type { WelcomeStep } from './flows/WelcomeSteps';
import { useWelcomeContext } from './useWelcomeContext';

/** For a page: runs when its step becomes the current one, and when the page is drawn anew after a skeleton. */
export function useStepArrival(step: WelcomeStep, onArrival: () => void): void {
  const isCurrent = useWelcomeContext().currentStep === step;
  const arrive = useEffectEvent(onArrival);
  useEffect(() => {
    if (isCurrent) arrive();
  }, [isCurrent]);
}
