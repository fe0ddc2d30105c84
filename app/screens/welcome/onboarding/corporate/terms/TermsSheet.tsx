import { WOnboardingFlows } from 'app/screens/welcome/onboarding/flows/WOnboardingFlows';
import { OnboardingSheet } from 'app/screens/welcome/onboarding/layout/OnboardingSheet';
import { useWelcomeContext } from 'app/screens/welcome/onboarding/useWelcomeContext';
import { useWelcomeOnboarding } from 'app/screens/welcome/onboarding/useWelcomeOnboarding';
import { useState } from 'react';
import { BottomSheetHeader } from './BottomSheetHeader';
import { BottomSheetTerms } from './BottomSheetTerms';

/** Shows the terms that the current flow has set. Only a company's can be accepted here. */
export function TermsSheet() {
  const { terms: currentTerms, isLoading, currentFlow } = useWelcomeContext();
  const { b2bActivation, closeBottomSheet } = useWelcomeOnboarding();
  // Accepting ends the flow, which clears its terms while the sheet is still on its way down.
  const [terms, setTerms] = useState(currentTerms);
  if (currentTerms && currentTerms !== terms) setTerms(currentTerms);

  function accept() {
    if (currentFlow?.name === WOnboardingFlows.B2BActivation) b2bActivation.onPressAcceptTerms();
  }

  const header = (
    <BottomSheetHeader
      title={terms?.title}
      close={closeBottomSheet}
      disabledClose={isLoading}
      hideCloseButton={terms?.hideCloseButton}
    />
  );

  return (
    <OnboardingSheet header={header}>
      <BottomSheetTerms
        terms={terms?.text}
        onPress={accept}
        isLoading={isLoading}
        hideConfirmButton={terms?.hideConfirmButton}
      />
    </OnboardingSheet>
  );
}
