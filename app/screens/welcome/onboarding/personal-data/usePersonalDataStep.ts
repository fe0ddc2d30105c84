import { useUserProfile } from 'app/components/auth/useUserProfile';
import { validateBirthday } from 'app/components/forms/validators';
import type { Gender } from 'app/config/account/GENDER_OPTIONS';
import { useSingleFlight } from 'app/hooks/useSingleFlight';
import { PersonalDataSteps } from 'app/screens/welcome/onboarding/flows/WelcomeSteps';
import { WelcomeFlowsActions } from 'app/screens/welcome/onboarding/machine/WelcomeFlowsActions';
import type { StepArguments } from 'app/screens/welcome/onboarding/StepArguments';
import { useWelcomeContext } from 'app/screens/welcome/onboarding/useWelcomeContext';
import { useOnboardingActionTracker } from 'app/screens/welcome/trackers/useOnboardingActionTracker';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { type BirthdateParts, getConcatenatedValue } from './birthdateParts';
import { toPersonalDataUpdate } from './toPersonalDataUpdate';

/** Asks for gender and birth date, or for the one that the profile lacks, and saves them together on the last page. */
export function usePersonalDataStep(step: StepArguments) {
  const { currentStep, currentFlow, isLoading, dispatch } = useWelcomeContext();
  const { profile, updateProfile } = useUserProfile();
  const tracker = useOnboardingActionTracker(step.flowContext);
  const [gender, setGender] = useState<Gender>();
  const [birthdateParts, setBirthdateParts] = useState<BirthdateParts>({ day: '', month: '', year: '' });
  const [unsavedStep, setUnsavedStep] = useState<typeof currentStep>();
  const birthdate = getConcatenatedValue(birthdateParts);
  const errors = { birthdate: validateBirthday(birthdate) };

  async function onSubmitProfile() {
    Keyboard.dismiss();
    dispatch({ type: WelcomeFlowsActions.REQUEST });
    const update = toPersonalDataUpdate({ displayName: profile?.displayName, gender, birthdate });
    if (await updateProfile(update)) {
      setUnsavedStep(undefined);
      tracker.personalData({ gender: update.gender });
      step.goToNextFlow();
    } else {
      setUnsavedStep(currentStep);
      dispatch({ type: WelcomeFlowsActions.FAILURE });
    }
  }

  const onSubmit = useSingleFlight(async () => {
    if (currentStep === PersonalDataSteps.Birthdate && errors.birthdate) return;
    if (currentStep === currentFlow?.steps.at(-1)) await onSubmitProfile();
    else step.goToNextScreen();
  });

  return {
    ...step,
    gender,
    setGender,
    birthdate,
    birthdateParts,
    setBirthdateParts,
    errors,
    unsavedStep,
    isLoading,
    onSubmit,
  };
}
