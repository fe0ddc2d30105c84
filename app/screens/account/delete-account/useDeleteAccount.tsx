import { MyProfileAT } from 'app/analytics/trackers/MyProfileAT';
import { useActionAlert } from 'app/components/alerts/useActionAlert';
import { useFailureToast } from 'app/components/alerts/useFailureToast';
import { useAuthentication } from 'app/components/auth/useAuthentication';
import { getIsErrorMessage } from 'app/components/forms/getIsErrorMessage';
import { I18n } from 'app/config/translations/I18n';
import { useTranslation } from 'app/config/translations/useTranslation';
import { useSingleFlight } from 'app/hooks/useSingleFlight';
import { NavigationService } from 'app/navigation/NavigationService';
import { errorCodeOf } from 'app/services/session/errorCodeOf';
import { toasts } from 'mobile-ui/corvel/toast/toasts';
import { useEffect, useRef } from 'react';
import { Keyboard } from 'react-native';
import { DeleteConfirmInput, type DeleteConfirmInputHandle } from './DeleteConfirmInput';

/** Asks for the password in a sheet, then deletes the account and returns the app to its start. */
export function useDeleteAccount(testID: string) {
  const t = useTranslation('MY_ACCOUNT.DELETE_ACCOUNT');
  const { show, hide } = useActionAlert();
  const { requestRemoveAccount, loading } = useAuthentication();
  const input = useRef<DeleteConfirmInputHandle>(null);
  const failureToast = useFailureToast();

  useEffect(() => MyProfileAT.deleteOpenScreenAT(), []);

  function onDeleted() {
    MyProfileAT.deleteOnSuccessAT();
    hide();
    NavigationService.resetNavigation();
    toasts.present({ status: 'success', title: t('DELETED'), dismissible: true });
  }

  function onFailure(error: unknown) {
    MyProfileAT.deleteOnErrorAT();
    const isWrongPassword = getIsErrorMessage('login', errorCodeOf(error), 'password');
    failureToast.show(isWrongPassword && I18n.t('ERRORS.LOGIN.WRONG_PASSWORD'));
  }

  const deleteAccount = useSingleFlight((password: string) => {
    MyProfileAT.deleteOnConfirmAT();
    failureToast.end();
    Keyboard.dismiss();
    return requestRemoveAccount(password).then(onDeleted, onFailure);
  });

  function closeSheet() {
    MyProfileAT.deleteOnCloseModalAT();
    Keyboard.dismiss();
    hide();
  }

  function openSheet() {
    MyProfileAT.deleteOnOpenModalAT();
    show({
      mode: 'bottom-sheet',
      autoDismiss: false,
      isDestructive: true,
      testID: `${testID}-modal`,
      title: t('DELETE_ACCOUNT_MODAL.TITLE'),
      middleComponent: <DeleteConfirmInput ref={input} onSubmit={deleteAccount} testID={`${testID}-modal-delete`} />,
      primaryButtonText: t('DELETE_ACCOUNT_MODAL.DELETE_CONFIRM'),
      secondaryButtonText: t('DELETE_ACCOUNT_MODAL.DELETE_CANCEL'),
      onPrimaryPress: () => input.current?.submit(),
      onSecondaryPress: closeSheet,
      onDismiss: closeSheet,
    });
  }

  return { openSheet, isDeleting: loading };
}
