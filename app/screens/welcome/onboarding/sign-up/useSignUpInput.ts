import { getErrorMessage } from 'app/components/forms/getErrorMessage';
import { I18n } from 'app/config/translations/I18n';
import { generateStepsTestIds } from 'app/screens/welcome/onboarding/generateStepsTestIds';
import { useStepArrival } from 'app/screens/welcome/onboarding/useStepArrival';
import { useWelcomeOnboarding } from 'app/screens/welcome/onboarding/useWelcomeOnboarding';
import { useState } from 'react';
import type { SignUpField } from './SignUpEntries';

/**
 * The props of one sign-up page and of its input. Its button and the return key both call `goOn`, once the entry is
 * valid. Nobody is corrected while still typing: an error shows only after the first try to go on.
 */
export function useSignUpInput(field: SignUpField, goOn: () => unknown) {
  const { signUp, canSkipFlow, completeItLater } = useWelcomeOnboarding();
  const [hasTried, setHasTried] = useState(false);
  const testIDs = generateStepsTestIds(field);
  const value = signUp[field];
  useStepArrival(field, () => signUp.focusInput(field));

  function submit() {
    setHasTried(true);
    // The server's refusal counts too, until the entry is changed.
    if (signUp.errors[field]) return;
    if (value) goOn();
    else signUp.validateErrors(field, value);
  }

  return {
    page: { testID: testIDs.container, btnText: I18n.t('WELCOME.NEXT'), onPress: submit, canSkipFlow, completeItLater },
    input: {
      ref: signUp.refs[field],
      value,
      onChangeText: (text: string) => signUp.onChangeText(field, text),
      error: hasTried ? getErrorMessage('signup', signUp.errors, field) : undefined,
      showErrorOnFocus: true,
      autoCorrect: false,
      returnKeyType: 'next',
      blurOnSubmit: false,
      onSubmitEditing: submit,
      testID: testIDs.input,
    },
  } as const;
}
