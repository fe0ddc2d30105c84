import { useAuthentication } from 'app/components/auth/useAuthentication';
import { I18n } from 'app/config/translations/I18n';
import { useSingleFlight } from 'app/hooks/useSingleFlight';
import { PhoneSteps } from 'app/screens/welcome/onboarding/flows/WelcomeSteps';
import { WelcomeFlowsActions } from 'app/screens/welcome/onboarding/machine/WelcomeFlowsActions';
import type { StepArguments } from 'app/screens/welcome/onboarding/StepArguments';
import { useWelcomeContext } from 'app/screens/welcome/onboarding/useWelcomeContext';
import { useOnboardingActionTracker } from 'app/screens/welcome/trackers/useOnboardingActionTracker';
import type { CountryData } from 'mobile-ui/country/CountryData';
import { useState } from 'react';
import { toPhoneRecord } from './toPhoneRecord';
import { type PhoneStep, usePhoneErrors } from './usePhoneErrors';

const { PhoneNumber, PhoneValidationCode } = PhoneSteps;

/** Saves a mobile number: at once, or after a code sent by text message when remote configuration asks for that. */
export function usePhoneStep(step: StepArguments) {
  const { isLoading, dispatch } = useWelcomeContext();
  const auth = useAuthentication();
  const tracker = useOnboardingActionTracker(step.flowContext);
  const { errors, isSkipForced, setError, clearErrors, processError, onSent } = usePhoneErrors(tracker);
  const [country, setCountry] = useState<CountryData>();
  const [phone, setPhone] = useState('');
  const [isValid, setIsValid] = useState(false);
  const [phoneValidationCode, setCode] = useState('');
  const [resendCount, setResendCount] = useState(0);
  const record = toPhoneRecord(country, phone);
  const isComplete = isValid && phone !== '';

  async function attempt<Result>(page: PhoneStep, operation: () => Promise<Result>): Promise<Result | undefined> {
    clearErrors();
    dispatch({ type: WelcomeFlowsActions.REQUEST });
    try {
      const result = await operation();
      dispatch({ type: WelcomeFlowsActions.SUCCESS });
      return result;
    } catch (error) {
      dispatch({ type: WelcomeFlowsActions.FAILURE });
      // A code that was right stays, so that one press tries the saving again.
      if (processError(page, error) !== 'not-saved') setCode('');
      return undefined;
    }
  }

  function finish(verified: 'true' | 'false') {
    tracker.phoneLinked({ verified });
    step.goToNextFlow();
  }

  async function confirm(page: PhoneStep, code: string) {
    const verify = () => auth.verifyPhoneNumberWithCode(code, { linkToProfile: true }).then(() => true);
    if (await attempt(page, verify)) finish('true');
  }

  const onPhoneAuthHandler = useSingleFlight(async () => {
    // The return key comes here even while the button is disabled.
    if (!isComplete) return setError(PhoneNumber, I18n.t('WELCOME.PHONE.PHONE.INCOMPLETE_ERROR_MESSAGES'));
    setCode('');
    const sent = await attempt(PhoneNumber, () => auth.signInWithPhoneNumber(record));
    if (!sent) return;
    onSent();
    if (auth.phoneVerificationDisabled) return finish('false');
    tracker.clickResendCodeButton();
    if (!sent.hasCode) return confirm(PhoneNumber, '');
    step.goToScreen(PhoneValidationCode);
  });

  const resendCode = useSingleFlight(async () => {
    setResendCount(resendCount + 1);
    setCode('');
    tracker.clickSendCodeButton();
    const sent = await attempt(PhoneValidationCode, () => auth.retrySignInWithPhoneNumber(record));
    if (!sent) return;
    onSent();
    if (!sent.hasCode) await confirm(PhoneValidationCode, '');
  });

  const validateCode = useSingleFlight(async (code: string = phoneValidationCode) => {
    tracker.clickValidateCodeButton();
    await confirm(PhoneValidationCode, code);
  });

  function onChangePhone(text: string) {
    setPhone(text);
    setError(PhoneNumber, undefined);
  }

  function onChangeCode(code: string) {
    setCode(code);
    if (code) setError(PhoneValidationCode, undefined);
  }

  return {
    ...step,
    country,
    phone,
    phoneValidationCode,
    countryIdd: record.idd,
    errors,
    resendCount,
    isSkipForced,
    isLoading,
    disabled: !isComplete,
    phoneVerificationDisabled: auth.phoneVerificationDisabled,
    smsSent: auth.smsSent,
    sendingPhoneNumber: auth.sendingPhoneNumber,
    setCountry,
    onValidationChange: setIsValid,
    onChangePhone,
    onChangeCode,
    onPhoneAuthHandler,
    resendCode,
    validateCode,
  };
}
