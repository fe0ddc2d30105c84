import { useUserProfile } from 'app/components/auth/useUserProfile';
import { I18n } from 'app/config/translations/I18n';
import { useSingleFlight } from 'app/hooks/useSingleFlight';
import { useWelcomeOnboarding } from 'app/screens/welcome/onboarding/useWelcomeOnboarding';
import { useOnboardingActionTracker } from 'app/screens/welcome/trackers/useOnboardingActionTracker';
import { useState } from 'react';

/** For somebody who completes their profile, the name is the whole flow, and is saved at once. */
export function useSaveName() {
  const { signUp, flowContext, goToNextFlow } = useWelcomeOnboarding();
  const { updateProfile, loading } = useUserProfile();
  const tracker = useOnboardingActionTracker(flowContext);
  const [unsavedName, setUnsavedName] = useState<string>();

  const saveName = useSingleFlight(async () => {
    setUnsavedName(undefined);
    if (!(await updateProfile({ displayName: signUp.name }))) return setUnsavedName(signUp.name);
    tracker.updateProfile({ key: 'displayName' });
    goToNextFlow();
  });

  const updatingError = unsavedName === signUp.name ? I18n.t('WELCOME.SIGNUP.ERRORS.UPDATE_PROFILE') : undefined;
  return { saveName, isUpdating: loading, updatingError };
}
