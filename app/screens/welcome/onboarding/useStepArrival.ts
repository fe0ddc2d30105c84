import { useWhenInFront } from 'app/navigation/whenInFront';
import { useEffect, useEffectEvent } from 'react';
import type { WelcomeStep } from './flows/WelcomeSteps';
import { useWelcomeContext } from './useWelcomeContext';

/**
 * Calls back when the page's step becomes the current one, and when the page replaces its skeleton. While another
 * screen covers the page the call waits, so that the page does not take the focus from there.
 */
export function useStepArrival(step: WelcomeStep, onArrival: () => void): void {
  const isCurrent = useWelcomeContext().currentStep === step;
  const whenInFront = useWhenInFront();
  const arrive = useEffectEvent(() => whenInFront(onArrival));
  useEffect(() => {
    if (isCurrent) arrive();
  }, [isCurrent]);
}
