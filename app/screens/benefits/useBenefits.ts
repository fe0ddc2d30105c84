import { useActionAlert } from 'app/components/alerts/useActionAlert';
import { usePlansReload } from 'app/components/subscriptions/usePlansReload';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { useRemoteConfig } from 'app/config/remote-config/useRemoteConfig';
import { I18n } from 'app/config/translations/I18n';
import { useTranslation } from 'app/config/translations/useTranslation';
import type { MyBenefitsRoutes } from 'app/navigation/routes/benefits';
import { useRouteParams } from 'app/navigation/useRouteParams';
import type { Subscription } from 'app/services/account/Subscription';
import { cancelCorporateSubscription } from 'app/store/account/thunks/planStatusThunks';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { useEffect, useEffectEvent } from 'react';
import { benefitsSelector } from './benefitsSelector';

export function useBenefits() {
  const t = useTranslation('UTILS');
  const dispatch = useAppDispatch();
  const { show } = useActionAlert();
  const { subscriptions, isLoading } = useAppSelector(benefitsSelector);
  const { load, reload, isRefreshing } = usePlansReload(isLoading);
  const { showAllOptions } = useRouteParams<typeof MyBenefitsRoutes.Main>();
  const mayCancelCare = useRemoteConfig(RemoteConfigKeys.CoordinatedCareDisableHideCancelPlan);

  const loadOnce = useEffectEvent(load);
  useEffect(() => loadOnce(), []);

  function confirmCancellation({ id, plan }: Subscription) {
    show({
      title: t('ATTENTION'),
      body: I18n.t('SUBSCRIPTIONS.CANCEL.CONFIRM_CANCEL', { planDescription: plan.name }),
      primaryButtonText: t('YES'),
      secondaryButtonText: t('NO'),
      onPrimaryPress: () => void dispatch(cancelCorporateSubscription(id)),
    });
  }

  return {
    subscriptions,
    isLoading,
    isRefreshing,
    reloadSubscriptions: reload,
    cancelSubscription: confirmCancellation,
    // A link brings it as a text.
    forceShowCancelButton: showAllOptions === undefined ? Boolean(mayCancelCare) : String(showAllOptions) === 'true',
  };
}
