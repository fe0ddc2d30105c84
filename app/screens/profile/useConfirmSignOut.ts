import { useActionAlert } from 'app/components/alerts/useActionAlert';
import { useTranslation } from 'app/config/translations/useTranslation';
import { NavigationService } from 'app/navigation/NavigationService';
import { logOut } from 'app/store/account/thunks/logOut';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';

export function useConfirmSignOut(): () => void {
  const t = useTranslation('COMING_SOON.PROFILE.SIGN_OUT');
  const { show } = useActionAlert();
  const dispatch = useAppDispatch();

  const reportFailure = () =>
    show({ mode: 'alert', title: t('FAILED_TITLE'), body: t('FAILED_BODY'), primaryButtonText: t('FAILED_BUTTON') });

  return () =>
    show({
      mode: 'alert',
      title: t('TITLE'),
      body: t('BODY'),
      primaryButtonText: t('CONFIRM'),
      secondaryButtonText: t('STAY'),
      onPrimaryPress: () => {
        dispatch(logOut(NavigationService.resetNavigation, reportFailure));
      },
    });
}
