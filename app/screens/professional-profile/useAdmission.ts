import { useNavigation } from '@react-navigation/native';
import { LoggerService } from 'app/config/logging/LoggerService';
import { I18n } from 'app/config/translations/I18n';
import { systemAlert } from 'app/platform/systemAlert';
import type { Subscription } from 'app/services/account/Subscription';
import type { Identifier } from 'app/services/Identifier';
import type { AppThunk } from 'app/store/AppThunk';
import { companyPlansSelector, currentUserSelector } from 'app/store/account/accountSelectors';
import { getFilterPersistentState } from 'app/store/account/search-filter/getFilterPersistentState';
import { setSubscriptionInFilter } from 'app/store/account/search-filter/setSubscriptionInFilter';
import { loadPlans } from 'app/store/account/thunks/loadPlans';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useEffect, useEffectEvent, useState } from 'react';
import { checkCoordinatedCarePermission } from './checkCoordinatedCarePermission';

/** Absent until the user is known to be allowed in. Whoever is not is told why, and sent back. */
export function useAdmission() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [admission, setAdmission] = useState<{ searchPlanId?: Identifier | null }>();

  const admit = useEffectEvent(async (signal: AbortSignal) => {
    const companyPlans = await dispatch(getCompanyPlans());
    const verdict = await dispatch(checkCoordinatedCarePermission(companyPlans));
    if (signal.aborted) return;
    if (verdict?.itBlockedProfessionalDetails) {
      systemAlert.show('', verdict.text, [{ text: I18n.t('PROFESSIONAL.BARRED_BUTTON') }]);
      if (navigation.canGoBack()) navigation.goBack();
      return;
    }
    setAdmission({ searchPlanId: (await getFilterPersistentState())?.subscriptionId });
  });

  useEffect(() => {
    const mounted = new AbortController();
    void admit(mounted.signal);
    return () => mounted.abort();
  }, []);
  return admission;
}

/** A link can open a profile before the plans have come, and they decide who may see it and at what price. */
function getCompanyPlans(): AppThunk<Promise<Subscription[] | undefined>> {
  return async (dispatch, getState) => {
    const held = companyPlansSelector(getState());
    if (held || !currentUserSelector(getState())) return held;

    const plans = await dispatch(loadPlans({ showActive: true, listAll: true }, { updatesSearchFilter: false }));
    if (!plans) return undefined;
    await setSubscriptionInFilter(plans.corporate, plans.subscriptions).catch((error) =>
      LoggerService.error(error, { scope: 'useAdmission' }),
    );
    return plans.corporate;
  };
}
