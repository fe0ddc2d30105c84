import { LoggerService } from 'app/config/logging/LoggerService';
import { I18n } from 'app/config/translations/I18n';
import type { PhoneSteps } from 'app/screens/welcome/onboarding/flows/WelcomeSteps';
import type { OnboardingTrackers } from 'app/screens/welcome/trackers/createOnboardingTrackers';
import { useState } from 'react';
import { classifyPhoneError, type PhoneErrorKind } from './classifyPhoneError';

export type PhoneStep = (typeof PhoneSteps)[keyof typeof PhoneSteps];

/** The message of each page of the phone flow, and whether a failure on our side lets the person skip the flow. */
export function usePhoneErrors(tracker: OnboardingTrackers) {
  const [errors, setErrors] = useState<Partial<Record<PhoneStep, string>>>({});
  const [isSkipForced, setIsSkipForced] = useState(false);

  const setError = (step: PhoneStep, message?: string) => setErrors((others) => ({ ...others, [step]: message }));

  function processError(step: PhoneStep, error: unknown): PhoneErrorKind {
    const kind = classifyPhoneError(error);
    if (kind === 'integration' || kind === 'unknown') LoggerService.error(error, { scope: 'usePhoneStep', step });
    if (kind === 'integration' || kind === 'not-saved') setIsSkipForced(true);
    if (kind === 'integration' && error instanceof Error) tracker.allowToSkipPhoneFlow({ errorName: error.name });
    // The message of an unknown error is written for developers.
    setError(step, kind !== 'unknown' && error instanceof Error ? error.message : I18n.t('UTILS.ERROR_UNKNOWN'));
    return kind;
  }

  return {
    errors,
    isSkipForced,
    setError,
    processError,
    clearErrors: () => setErrors({}),
    onSent: () => setIsSkipForced(false),
  };
}
