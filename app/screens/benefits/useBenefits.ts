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
import { useEffect, useEffectEvent, useState } from 'react';
import { benefitsSelector } from './benefitsSelector';

export function useBenefits() {
  const t = useTranslation('UTILS');
  const dispatch = useAppDispatch();
  const { show } = useActionAlert();
  const { subscriptions, isLoading, hasFailed } = useAppSelector(benefitsSelector);
  const { load, reload, onChanged, isRefreshing } = usePlansReload(isLoading);
  const { showAllOptions } = useRouteParams<typeof MyBenefitsRoutes.Main>();
  const mayCancelCare = useRemoteConfig(RemoteConfigKeys.CoordinatedCareDisableHideCancelPlan);
  const [idsBeingCancelled, setIdsBeingCancelled] = useState<string[]>([]);

  const loadOnce = useEffectEvent(load);
  useEffect(() => loadOnce(), []);

  async function cancel(id: string) {
    setIdsBeingCancelled((others) => [...others, id]);
    await dispatch(cancelCorporateSubscription(id));
    setIdsBeingCancelled((ids) => ids.filter((other) => other !== id));
  }

  function confirmCancellation({ id, plan }: Subscription) {
    show({
      title: t('ATTENTION'),
      body: I18n.t('SUBSCRIPTIONS.CANCEL.CONFIRM_CANCEL', { planDescription: plan.name }),
      primaryButtonText: t('YES'),
      secondaryButtonText: t('NO'),
      onPrimaryPress: () => void cancel(id),
    });
  }

  return {
    subscriptions,
    isLoading,
    isRefreshing,
    hasFailed,
    load,
    idsBeingCancelled,
    reload,
    reloadSubscriptions: onChanged,
    cancelSubscription: confirmCancellation,
    // From a link, `showAllOptions` is a text.
    forceShowCancelButton: showAllOptions === undefined ? Boolean(mayCancelCare) : String(showAllOptions) === 'true',
  };
}
