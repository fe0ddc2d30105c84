import { I18n } from 'app/config/translations/I18n';
import type { WelcomeStep } from 'app/screens/welcome/onboarding/flows/WelcomeSteps';
import { generateStepsTestIds } from 'app/screens/welcome/onboarding/generateStepsTestIds';
import { useWelcomeOnboarding } from 'app/screens/welcome/onboarding/useWelcomeOnboarding';

/** What one page of the personal data needs. `page` goes to its `CustomKeyboardView`. */
export function usePersonalDataInput(step: WelcomeStep) {
  const { personalData, canSkipFlow, completeItLater } = useWelcomeOnboarding();
  const { isLoading, onSubmit, unsavedStep } = personalData;
  const hasFailed = unsavedStep === step;

  return {
    ...personalData,
    testIDs: generateStepsTestIds(step),
    saveError: hasFailed && !isLoading ? I18n.t('ERRORS.PROFILE.NOT_SAVED') : undefined,
    page: {
      btnText: I18n.t('WELCOME.NEXT'),
      onPress: onSubmit,
      loading: isLoading,
      canSkipFlow,
      // Nobody is kept out of the app by a failure on our side.
      forceSkipEnabled: hasFailed,
      completeItLater,
    },
  };
}
