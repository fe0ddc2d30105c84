import { useIsFocused } from '@react-navigation/native';
import { useVerifiedEmailRequired } from 'app/components/auth/email-validation/useVerifiedEmailRequired';
import { useRequest } from 'app/components/requests/useRequest';
import { usePlansReload } from 'app/components/subscriptions/usePlansReload';
import { CountryLowerCase } from 'app/config/account/countries';
import type { IPerformanceMeasureProps } from 'app/config/performance/withPerformanceMeasure';
import { I18n } from 'app/config/translations/I18n';
import { useAppFocusEffect } from 'app/hooks/useAppFocusEffect';
import { useSystemAlert } from 'app/navigation/useSystemAlert';
import type { Subscription } from 'app/services/account/Subscription';
import { SubscriptionApi } from 'app/services/account/SubscriptionApi';
import { parseMonthAnnualProductHelper } from 'app/services/plans/parseMonthAnnualProductHelper';
import { subscriptionSelector } from 'app/store/account/accountSelectors';
import { cancelSubscription, reactivateSubscription } from 'app/store/account/thunks/planStatusThunks';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { useEffect, useEffectEvent } from 'react';
import { isLive, isMembership } from './planStatus';

const PRODUCTS_TRACE = 'getProducts';

export function useMySubscriptions({ performance, profileTracerReady }: IPerformanceMeasureProps) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { data: subscriptions, isLoading, isCancelling, error } = useAppSelector(subscriptionSelector);
  const { load, reload, isRefreshing } = usePlansReload(Boolean(isLoading));

  const loadOnFocus = useEffectEvent(load);
  useEffect(() => {
    if (isFocused) loadOnFocus();
  }, [isFocused]);
  useAppFocusEffect(load);

  async function loadMembership() {
    performance.startTraceSession(PRODUCTS_TRACE);
    try {
      const product = parseMonthAnnualProductHelper(await SubscriptionApi.getProducts(CountryLowerCase.Brazil));
      performance.completeTraceSession(PRODUCTS_TRACE);
      profileTracerReady();
      return product;
    } catch (error) {
      performance.failTraceSession(PRODUCTS_TRACE);
      throw error;
    }
  }
  const membership = useRequest(loadMembership, [], { scope: 'useMySubscriptions.getProducts' });

  const showAlert = useSystemAlert();
  const askFirst = (question: string, onYes: () => unknown) =>
    showAlert(I18n.t('UTILS.ATTENTION'), question, [
      { text: I18n.t('UTILS.NO'), style: 'cancel' },
      { text: I18n.t('UTILS.YES'), onPress: onYes },
    ]);

  const cancel = useVerifiedEmailRequired(({ id, plan }: Subscription) =>
    askFirst(I18n.t('SUBSCRIPTIONS.CANCEL.CONFIRM_CANCEL', { planDescription: plan.name }), () =>
      dispatch(cancelSubscription(id)),
    ),
  );
  const reactivate = useVerifiedEmailRequired(({ id }: Subscription) =>
    askFirst(I18n.t('SUBSCRIPTIONS.CANCEL.CONFIRM_REACTIVATION'), () => dispatch(reactivateSubscription(id))),
  );

  const all = subscriptions ?? [];
  return {
    hasLivePlans: all.some(isLive),
    hasFailed: subscriptions === undefined && Boolean(error) && !isLoading,
    isEmpty: subscriptions !== undefined && !all.some((held) => isLive(held) || isMembership(held)),
    memberships: membership.isLoading ? [] : all.filter(isMembership),
    regularPlans: all.filter((held) => isLive(held) && !isMembership(held)),
    premiumProduct: membership.data,
    isBusy: Boolean(isLoading || isCancelling) && !isRefreshing,
    isRefreshing,
    load,
    reload,
    cancel,
    reactivate,
  };
}
