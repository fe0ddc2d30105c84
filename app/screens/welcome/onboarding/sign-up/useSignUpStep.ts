import type { FormErrors } from 'app/components/forms/FormErrors';
import { useInputRefs } from 'app/components/forms/useInputRefs';
import { useInputTools } from 'app/components/forms/useInputTools';
import { I18n } from 'app/config/translations/I18n';
import { useSingleFlight } from 'app/hooks/useSingleFlight';
import { SignUpSteps } from 'app/screens/welcome/onboarding/flows/WelcomeSteps';
import { WOnboardingFlows } from 'app/screens/welcome/onboarding/flows/WOnboardingFlows';
import type { StepArguments } from 'app/screens/welcome/onboarding/StepArguments';
import { useWelcomeContext } from 'app/screens/welcome/onboarding/useWelcomeContext';
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';
import { useFiscalStep } from './fiscal/useFiscalStep';
import { MOCK_TERMS_MARK } from './MOCK_TERMS_MARK';
import type { SignUpEntries, SignUpField } from './SignUpEntries';
import { useCreateAccount } from './useCreateAccount';

const FIELDS = [SignUpSteps.Name, SignUpSteps.Email, SignUpSteps.Password];

/** The sign-up flow: its entries, and which page gets to say what is wrong with them. */
export function useSignUpStep(step: StepArguments) {
  const { goToScreen } = step;
  const { currentStep, currentFlow, isLoading, setTerms } = useWelcomeContext();
  const fiscal = useFiscalStep(step);
  const [entries, setInputState] = useState<SignUpEntries>({ name: '', email: '', password: '' });
  const [errors, setErrors] = useState<FormErrors<SignUpField>>({ name: false, email: false, password: false });
  const refs = useInputRefs(FIELDS);
  const { onChangeText, validateErrors, validateFields, focusInput } = useInputTools({
    state: entries,
    setInputState,
    setErrors,
    refs,
    validateOnChange: true,
  });

  const offerTerms = useEffectEvent(() => {
    if (currentFlow?.name !== WOnboardingFlows.SignUp) return;
    setTerms({ title: I18n.t('WELCOME.PRIVACY_TERMS_POLICY'), text: MOCK_TERMS_MARK });
  });
  useEffect(() => offerTerms(), []);

  function returnTo(field: SignUpField) {
    if (field === currentStep) focusInput(field);
    else goToScreen(field);
  }

  const createAccount = useCreateAccount(step, ({ field, code }, error) => {
    if (field === 'fiscalId' || field === 'foreignFiscalId') {
      fiscal.onRefusedBySignUp(error);
      return goToScreen(SignUpSteps.FiscalId);
    }
    setErrors((former) => ({ ...former, [field]: code }));
    returnTo(field);
  });

  const onSubmit = useSingleFlight(async () => {
    const results = validateFields(errors);
    setErrors(results);
    const wrongField = FIELDS.find((field) => results[field]);
    if (wrongField) return returnTo(wrongField);
    Keyboard.dismiss();
    await createAccount(entries, fiscal.fiscalInformation);
  });

  return { ...step, ...entries, fiscal, refs, errors, isLoading, onChangeText, validateErrors, focusInput, onSubmit };
}
