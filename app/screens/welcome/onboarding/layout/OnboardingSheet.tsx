import { os } from 'app/platform/os';
import { useWelcomeContext } from 'app/screens/welcome/onboarding/useWelcomeContext';
import { useWelcomeOnboarding } from 'app/screens/welcome/onboarding/useWelcomeOnboarding';
import { IS_IPHONE_WITH_NOTCH } from 'mobile-ui/legacy/deviceValues';
import { useScreenDimensions } from 'mobile-ui/responsive/useScreenDimensions';
import { Sheet } from 'mobile-ui/sheet/Sheet';
import type { ReactNode } from 'react';

interface IOnboardingSheetProps {
  header: ReactNode;
  children: ReactNode;
}

function shareOfScreen() {
  if (os.name === 'android') return 0.88;
  return IS_IPHONE_WITH_NOTCH ? 0.95 : 0.96;
}

/** The frame of the terms, which `openBottomSheet` raises over the pages. It stays up while a request runs. */
export function OnboardingSheet({ header, children }: IOnboardingSheetProps) {
  const { terms, isLoading } = useWelcomeContext();
  const { isBottomSheetOpen, closeBottomSheet } = useWelcomeOnboarding();
  const { height } = useScreenDimensions();

  return (
    <Sheet
      visible={isBottomSheetOpen}
      label={terms?.title ?? ''}
      onDismiss={closeBottomSheet}
      dismissable={!isLoading && !terms?.hideCloseButton}
      snapHeights={[height * shareOfScreen()]}
      dragFrom="none"
      hasGrip={false}
      header={header}
    >
      {children}
    </Sheet>
  );
}
