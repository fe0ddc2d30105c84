import { getErrorMessage } from 'app/components/forms/getErrorMessage';
import { useTranslation } from 'app/config/translations/useTranslation';
import { generateStepsTestIds } from 'app/screens/welcome/onboarding/generateStepsTestIds';
import { useStepArrival } from 'app/screens/welcome/onboarding/useStepArrival';
import { useWelcomeOnboarding } from 'app/screens/welcome/onboarding/useWelcomeOnboarding';
import { useToast } from 'mobile-ui/corvel/useToast';
import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import type { B2bField } from './B2bCodes';
import { type CodeAnswer, RADIAL_CODE_OPTIONS } from './RADIAL_CODE_OPTIONS';

const { No, NotKnow } = RADIAL_CODE_OPTIONS;

/** The props of one page of the company's flow, of its input and of its options. */
export function useB2bActivationInput(field: B2bField) {
  const t = useTranslation('WELCOME');
  const { b2bActivation: flow, currentStep, isBottomSheetOpen } = useWelcomeOnboarding();
  const toast = useToast();
  const isCurrentStep = currentStep === field;
  const value = flow[field];
  const answer = flow.answers[field];
  const isDeclining = answer === No || answer === NotKnow;

  useStepArrival(field, () => {
    if (value && !isDeclining && !isBottomSheetOpen) flow.focusInput(field);
    else Keyboard.dismiss();
  });

  // Dismisses only its own toast with the page: a toast about a failure has to stay.
  useEffect(() => {
    if (!isCurrentStep || answer !== NotKnow) return;
    const id = toast.present({ status: 'success', title: t('B2B_ACTIVATION.TOAST_BODY_MESSAGE'), dismissible: true });
    return () => toast.dismiss(id);
  }, [isCurrentStep, answer, toast, t]);

  function choose(chosen?: CodeAnswer) {
    if (chosen === answer) return;
    toast.dismissAll();
    flow.setAnswer(field, chosen);
  }

  const goOn = () => (isDeclining ? flow.decline(field) : flow.submit(field));

  return {
    flow,
    answer,
    choose,
    page: {
      testID: generateStepsTestIds(field).container,
      btnText: t('NEXT'),
      onPress: goOn,
      loading: flow.isLoading,
      disabled: !isDeclining && !value,
    },
    input: {
      ref: flow.refs[field],
      value,
      onChangeText: (text: string) => flow.onChangeText(field, text),
      message: flow.isLoading ? undefined : t('B2B_ACTIVATION.MESSAGE_INPUT'),
      error: getErrorMessage('b2bActivation', flow.errors, field),
      showErrorOnFocus: true,
      autoCorrect: false,
      autoCapitalize: 'none',
      returnKeyType: 'next',
      onSubmitEditing: goOn,
    },
  } as const;
}
