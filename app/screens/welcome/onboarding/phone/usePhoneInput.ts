import { generateStepsTestIds } from 'app/screens/welcome/onboarding/generateStepsTestIds';
import { useWelcomeOnboarding } from 'app/screens/welcome/onboarding/useWelcomeOnboarding';
import type { PhoneStep } from './usePhoneErrors';

/** What one page of the phone flow needs. `page` goes to its `CustomKeyboardView`. */
export function usePhoneInput(step: PhoneStep) {
  const { phone, canSkipFlow, completeItLater } = useWelcomeOnboarding();
  return {
    ...phone,
    error: phone.errors[step],
    page: { canSkipFlow, completeItLater, loading: phone.isLoading, testID: generateStepsTestIds(step).container },
  };
}
