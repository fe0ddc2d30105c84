import { useFailureToast } from 'app/components/alerts/useFailureToast';
import { useAuthentication } from 'app/components/auth/useAuthentication';
import { useValidateInputErrors } from 'app/components/forms/recovery-validators/useValidateInputErrors';
import { LoggerService } from 'app/config/logging/LoggerService';
import { I18n } from 'app/config/translations/I18n';
import { useBusyFlag } from 'app/hooks/useBusyFlag';
import { useSingleFlight } from 'app/hooks/useSingleFlight';
import { NavigationService } from 'app/navigation/NavigationService';
import { useWhenInFront } from 'app/navigation/whenInFront';
import { identity } from 'app/platform/identity';
import { AccountRecoveryAT } from 'app/screens/auth/account-recovery/AccountRecoveryAT';
import { useAccountRecoveryStepsContext } from 'app/screens/auth/account-recovery/AccountRecoveryStepsContext';
import { CustomerService } from 'app/services/sdk/services/CustomerService';
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';

const EMPTY_FORM = { password: '', confirmPassword: '' };

/** Completes the recovery, sets the password and signs in. A new press repeats only what has not yet succeeded. */
export function useUpdatePasswordStep() {
  const { recoveryProcessData, onFinishingRecovery } = useAccountRecoveryStepsContext();
  const { logIn, logout } = useAuthentication({ from: 'account-recovery' });
  const whenInFront = useWhenInFront();
  const [values, setValues] = useState(EMPTY_FORM);
  const [savedPassword, setSavedPassword] = useState<string>();
  const [hasFailed, setHasFailed] = useState(false);
  const [loading, whileLoading] = useBusyFlag();
  const failureToast = useFailureToast();
  const resetCode = useRef<string>(undefined);

  const areTheSame = values.password === values.confirmPassword;
  const { isValid, shownErrorOf } = useValidateInputErrors(values, areTheSame);
  const mismatch =
    isValid && !areTheSame && I18n.t('ACCOUNT_RECOVERY.ACCOUNT_VALIDATION.FORM_VALIDATION.PASSWORD.NOT_THE_SAME');
  const disabled = !isValid || !areTheSame;

  async function completeAccountRecovery(processId: string): Promise<string> {
    if (resetCode.current) return resetCode.current;
    const { oobCode } = await CustomerService.completeAccountRecovery(processId);
    resetCode.current = oobCode;
    AccountRecoveryAT.accountRecovered();
    return oobCode;
  }

  async function onCreateNewPassword() {
    const { id, newEmail } = recoveryProcessData ?? {};
    if (!id || !newEmail) throw new Error('The recovery has no process to complete');
    if (savedPassword === undefined) {
      await identity.confirmPasswordReset(await completeAccountRecovery(id), values.password);
      setSavedPassword(values.password);
    }
    await logIn(newEmail, savedPassword ?? values.password, true);
    AccountRecoveryAT.createNewPassword();
    onFinishingRecovery();
  }

  function showFailure(error: unknown) {
    LoggerService.error(error, { scope: 'useUpdatePasswordStep' });
    setHasFailed(true);
    failureToast.show();
  }

  const onSubmit = useSingleFlight(async () => {
    // The keyboard's return key submits even while the button is disabled.
    if (disabled) return;
    failureToast.end();
    Keyboard.dismiss();
    await whileLoading(() => onCreateNewPassword().catch(showFailure));
  });

  return {
    inputOf: (field: keyof typeof EMPTY_FORM) => ({
      value: values[field],
      onChangeText: (text: string) => setValues((others) => ({ ...others, [field]: text })),
      error: shownErrorOf(field) || mismatch,
      disabled: loading || savedPassword !== undefined,
    }),
    disabled,
    loading,
    onSubmit,
    /** Some failures last, and `leave` is then the only way out: it signs out, which drops the stored record. */
    canLeave: hasFailed,
    leave: () => whileLoading(() => logout().then(() => whenInFront(NavigationService.resetNavigation), showFailure)),
  };
}
