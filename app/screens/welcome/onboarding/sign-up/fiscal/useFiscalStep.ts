/*
 * Holds the state of the fiscal page and decides when the sign-up may move on. A valid entry
 * becomes an identity, the pre-check judges it, and the outcome either stores it as accepted,
 * records a duplicate or reports a failure. Duplicates are kept as records and compared with the
 * current entry at each render, so changing the text hides one and typing it again brings it back.
 */
import { showFailureToast } from 'app/components/alerts/showFailureToast';
import { catchRequestError } from 'app/components/forms/catchRequestError';
import type { FiscalDuplicateErrors } from 'app/components/forms/FiscalDuplicateError';
import { LoggerService } from 'app/config/logging/LoggerService';
import { SignUpSteps } from 'app/screens/welcome/onboarding/flows/WelcomeSteps';
import type { StepArguments } from 'app/screens/welcome/onboarding/StepArguments';
import { useOnboardingActionTracker } from 'app/screens/welcome/trackers/useOnboardingActionTracker';
import type { FiscalIdentity } from 'app/services/sdk/services/CustomerService';
import isEqual from 'fast-deep-equal';
import { useToast } from 'mobile-ui/corvel/useToast';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import type { FiscalEntries } from './FiscalEntries';
import { findDuplicate } from './findDuplicate';
import { toFiscalIdentity } from './toFiscalIdentity';
import { useFiscalPreCheck } from './useFiscalPreCheck';

/** The first question of the sign-up: a CPF, or a foreigner's fiscal id, that no other account has. */
export function useFiscalStep({ flowContext, goToNextScreen }: StepArguments) {
  const [entries, setEntries] = useState<FiscalEntries>({ fiscalId: '', country: '', foreignFiscalId: '' });
  const [isForeign, setIsForeign] = useState(false);
  // Stays undefined after a skip, and until a check has succeeded.
  const [fiscalInformation, setFiscalInformation] = useState<FiscalIdentity>();
  const [duplicates, setDuplicates] = useState<FiscalDuplicateErrors>({});
  const preCheck = useFiscalPreCheck();
  const tracker = useOnboardingActionTracker(flowContext);
  const toast = useToast();
  const identity = toFiscalIdentity(entries, isForeign);

  // The one way off this page. Cancelling first matters for a skip during a check, whose late
  // answer would otherwise move the page a second time.
  function goOnWith(accepted: FiscalIdentity | undefined) {
    preCheck.cancel();
    setFiscalInformation(accepted);
    setDuplicates({});
    goToNextScreen(SignUpSteps.FiscalId);
  }

  function reportFailure(error: unknown) {
    LoggerService.error(error, { scope: 'useFiscalStep.onSubmit' });
    showFailureToast();
  }

  function onSubmit() {
    if (!identity) return;
    Keyboard.dismiss();
    toast.dismissAll();
    // Coming back and submitting the same id asks no second time. The comparison is deep because
    // the identity is a new object at each render.
    if (isEqual(identity, fiscalInformation)) return goOnWith(identity);

    preCheck.start(identity, {
      onAvailable() {
        goOnWith(identity);
        tracker.fiscal();
      },
      onTaken: (signupPreCheck) =>
        setDuplicates((prevErrors) => catchRequestError({ prevErrors, requestData: identity, signupPreCheck })),
      onFailure: reportFailure,
    });
  }

  return {
    ...entries,
    isForeign,
    /** The fiscal id that the check has found free. The sign-up sends it. */
    fiscalInformation,
    duplicate: findDuplicate(duplicates, entries, isForeign),
    canSubmit: identity !== undefined,
    checkFiscalLoading: preCheck.isChecking,
    onSubmit,
    skipFiscalStep: () => goOnWith(undefined),

    // A change cancels the running check: its answer is about the former entry, and must not move the page on.
    onChangeText(field: keyof FiscalEntries, value: string) {
      // An event that repeats the present value leaves the running check alone.
      if (value !== entries[field]) preCheck.cancel();
      setEntries((former) => ({ ...former, [field]: value }));
    },
    // The texts of both modes stay, so switching back finds the former entry.
    onChangeForeign() {
      preCheck.cancel();
      setIsForeign(!isForeign);
    },

    /** Another account took the fiscal id between the check and the sign-up. */
    onRefusedBySignUp(error: unknown) {
      setDuplicates((prevErrors) => catchRequestError({ prevErrors, error, requestData: fiscalInformation ?? {} }));
      // Without this, submitting the same id again would match the accepted one and pass without a
      // check.
      setFiscalInformation(undefined);
    },
  };
}
