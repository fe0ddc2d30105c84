import { showFailureToast } from 'app/components/alerts/showFailureToast';
import { useUserProfile } from 'app/components/auth/useUserProfile';
import { useTranslation } from 'app/config/translations/useTranslation';
import { useLatest } from 'app/hooks/useLatest';
import { toasts } from 'mobile-ui/corvel/toast/toasts';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  defineInitialData,
  formValidateRequiredValues,
  recoverFormValidateRequiredValues,
  toAddressChanges,
  toFiscalChanges,
} from './billingForm';
import { useBillingForm } from './useBillingForm';

export type BillingStep = 'fiscalId' | 'recoverFiscalId' | 'address';
export type BillingData = ReturnType<typeof useCheckoutBillingData>;

const BILLING_DEFAULT_STEPS = 2;

/**
 * The billing form and its steps, each of which is saved to the profile by itself. `onDoneUpdate` follows a save
 * that began with the whole form complete.
 */
export function useCheckoutBillingData(onDoneUpdate?: () => void) {
  const t = useTranslation('CHECKOUT.BILLING_DATA');
  const account = useUserProfile();
  const { profile, updateErrors, transferErrors } = account;
  const form = useBillingForm(profile);
  const { billingData } = form;
  const latestOnDone = useLatest(onDoneUpdate);
  const isSaving = useRef(false);

  // The profile tells which step is done, unless the person has gone back to correct it.
  const [revisitedProfile, setRevisitedProfile] = useState<object>();
  const saved = formValidateRequiredValues(defineInitialData(profile));
  const duplicate = billingData.foreign.value ? undefined : updateErrors.DuplicateClientFiscalId;
  const isPastFiscalStep = !!duplicate || (!saved.fiscalIsRequired && revisitedProfile !== profile);
  const hasOnlyFiscalStep = !isPastFiscalStep && saved.fiscalIsRequired && !saved.addressIsRequired;

  const { fiscalIsRequired, addressIsRequired } = formValidateRequiredValues(billingData);
  const email = billingData['recoverFiscalId.email'].value;
  const recoverFiscalIsRequired = recoverFormValidateRequiredValues(!!duplicate, email);
  const canSubmit = !fiscalIsRequired && !addressIsRequired && !(duplicate && recoverFiscalIsRequired);

  // The reason for a refusal arrives as state, so only the next render knows whether the form will explain it.
  const [failures, setFailures] = useState(0);
  const isExplained = useEffectEvent(() => Object.keys(updateErrors).length > 0);
  useEffect(() => {
    if (failures === 0 || isExplained()) return;
    const toast = showFailureToast();
    return () => toasts.dismiss(toast);
  }, [failures]);

  async function transferFiscalId(): Promise<boolean> {
    const userId = transferErrors.DuplicateClientFiscalId?.data?.userId ?? duplicate?.data?.userId;
    const fiscalId = billingData.fiscalId.value;
    if (!userId || !(await account.transferFiscalId({ fiscalId, email, userId }, toFiscalChanges(billingData))))
      return false;
    const body = t('RECOVER_FISCAL_ID_SESSION.TOOLTIP.BODY', { fiscalId, email: profile?.email ?? '' });
    toasts.present({ status: 'success', dismissible: true, title: t('RECOVER_FISCAL_ID_SESSION.TOOLTIP.TITLE'), body });
    resetErrors();
    return true;
  }

  async function save(step: BillingStep): Promise<boolean> {
    if (step === 'recoverFiscalId') return transferFiscalId();
    const toChanges = step === 'fiscalId' ? toFiscalChanges : toAddressChanges;
    const isSaved = (await account.updateProfile(toChanges(billingData))) !== false;
    setFailures((count) => (isSaved ? 0 : count + 1));
    return isSaved;
  }

  /** False also while another save is under way. */
  async function updateCurrentBillingData(step: BillingStep): Promise<boolean> {
    if (isSaving.current) return false;
    isSaving.current = true;
    const isSaved = await save(step);
    isSaving.current = false;
    if (isSaved && canSubmit) latestOnDone.current?.();
    return isSaved;
  }

  function resetErrors() {
    account.onResetErrorsState();
    account.onResetTransferErrorsState();
  }

  function returnToFiscalStep() {
    setRevisitedProfile(profile);
    resetErrors();
  }

  return {
    ...form,
    loading: account.loading,
    profileUpdateErrors: updateErrors,
    transferErrors,
    /** Another account has the CPF. While this is set, a step to recover the CPF comes before the address. */
    duplicateFiscalId: duplicate,
    stepIndex: isPastFiscalStep ? 1 : 0,
    totalSteps: hasOnlyFiscalStep ? 1 : BILLING_DEFAULT_STEPS + (duplicate ? 1 : 0),
    fiscalIsRequired,
    recoverFiscalIsRequired,
    addressIsRequired,
    canSubmit,
    updateCurrentBillingData,
    returnToFiscalStep,
    resetErrors,
  };
}
