import { useIsFocused } from '@react-navigation/native';
import { LoggerService } from 'app/config/logging/LoggerService';
import { loadedLatePart, loadLatePart } from 'app/platform/latePart';
import { OnboardingHomeAT } from 'app/screens/welcome/trackers/OnboardingHomeAT';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { welcomeHomePresentationSelector } from 'app/store/welcome/welcomeSelectors';
import { useState } from 'react';

/** Once it is "covering", the home beneath it need not be drawn. */
type PresentationStatus = 'closed' | 'loading' | 'open' | 'covering';

/** The slides before a first sign-up. Somebody who has reached the onboarding before goes straight there. */
export function usePresentation(openOnboarding: () => void) {
  const isFocused = useIsFocused();
  const wasSeen = useAppSelector(welcomeHomePresentationSelector);
  const [status, setStatus] = useState<PresentationStatus>('closed');

  // Closed only on the way back, or the home would flash up behind the arriving onboarding.
  const isBackFromOnboarding = wasSeen && isFocused && status !== 'closed';
  const hasLeftWhileLoading = !isFocused && status === 'loading';
  if (isBackFromOnboarding || hasLeftWhileLoading) setStatus('closed');

  function fetchAndOpen() {
    setStatus('loading');
    loadLatePart().then(
      () => setStatus((latest) => (latest === 'loading' ? 'open' : latest)),
      (error) => {
        LoggerService.error(error, { scope: 'usePresentation' });
        setStatus('closed');
        // The onboarding's code could not be loaded either, but its screen says so and offers another try.
        openOnboarding();
      },
    );
  }

  return {
    status,
    start() {
      if (wasSeen) return openOnboarding();
      if (status !== 'closed') return;
      OnboardingHomeAT.seenPresentation();
      if (loadedLatePart()) setStatus('open');
      else fetchAndOpen();
    },
    onCovering: () => setStatus('covering'),
    close: () => setStatus('closed'),
  };
}
