import { useTranslation } from 'app/config/translations/useTranslation';
import { NavigationService } from 'app/navigation/NavigationService';
import { MyBenefitsRoutes } from 'app/navigation/routes/benefits';
import { corporateSubscriptionsSelector } from 'app/store/account/accountSelectors';
import { SubscriptionActionCreators } from 'app/store/account/SubscriptionActionCreators';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { welcomeSelectorInWelcomeFlow } from 'app/store/welcome/welcomeSelectors';
import { toasts } from 'mobile-ui/corvel/toast/toasts';
import { useEffect, useEffectEvent } from 'react';

/** After a sign-up, keeps a toast up for as long as the company plan waits to be activated. */
export function SubscriptionActivationDialog() {
  const t = useTranslation('SUBSCRIPTIONS.ACTIVATION_TOAST');
  const dispatch = useAppDispatch();
  const { warnAboutSubscriptionActivation: isRaised, data: plans } = useAppSelector(corporateSubscriptionsSelector);
  // The sign-up has steps of its own that may still activate the plan.
  const isSigningUp = useAppSelector(welcomeSelectorInWelcomeFlow);
  const isSettled = plans !== undefined && (plans.length === 0 || Boolean(plans[0]?.active));
  const isShown = isRaised && !isSigningUp && !isSettled;

  useEffect(() => {
    if (isRaised && isSettled) dispatch(SubscriptionActionCreators.modal.dismiss());
  }, [dispatch, isRaised, isSettled]);

  const present = useEffectEvent(() =>
    toasts.present({
      status: 'info',
      title: t('TITLE'),
      body: t('DESCRIPTION'),
      duration: 'permanent',
      action() {
        dispatch(SubscriptionActionCreators.modal.dismiss());
        NavigationService.navigate(MyBenefitsRoutes.Main);
      },
    }),
  );
  useEffect(() => {
    if (!isShown) return;
    const id = present();
    return () => toasts.dismiss(id);
  }, [isShown]);

  return null;
}
