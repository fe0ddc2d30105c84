import { useIsFocused, useNavigation } from '@react-navigation/native';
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

/**
 * `admission` is absent until the user is known to be allowed in. Whoever is not is told why, and sent back. It is asked
 * for at each return to the screen: a sign-in or a new benefit changes it, and the plan that prices the profile.
 */
export function useAdmission() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [admission, setAdmission] = useState<{ searchPlanId?: Identifier | null }>();
  const [error, setError] = useState<Error>();
  const [tries, setTries] = useState(0);

  const admit = useEffectEvent(async (signal: AbortSignal) => {
    const companyPlans = await dispatch(getCompanyPlans());
    if (signal.aborted) return;
    // Without the plans nobody knows who may come in, or at what price.
    if (!companyPlans) return setError(new Error('The plans did not come'));
    const verdict = await dispatch(checkCoordinatedCarePermission(companyPlans));
    if (signal.aborted) return;
    if (verdict?.itBlockedProfessionalDetails) {
      systemAlert.show('', verdict.text, [{ text: I18n.t('PROFESSIONAL.BARRED_BUTTON') }]);
      if (navigation.canGoBack()) navigation.goBack();
      return;
    }
    const filter = await getFilterPersistentState();
    if (!signal.aborted) setAdmission({ searchPlanId: filter?.subscriptionId });
  });

  useEffect(() => {
    if (!isFocused) return;
    const stay = new AbortController();
    void admit(stay.signal);
    return () => stay.abort();
  }, [isFocused, tries]);

  function retry() {
    setError(undefined);
    setTries(tries + 1);
  }
  return { admission, error: admission ? undefined : error, retry };
}

/**
 * A link can open a profile before the plans have come, and they decide who may see it and at what price. A visitor has
 * none; nothing when they did not come.
 */
function getCompanyPlans(): AppThunk<Promise<Subscription[] | undefined>> {
  return async (dispatch, getState) => {
    if (!currentUserSelector(getState())) return [];
    const held = companyPlansSelector(getState());
    if (held) return held;

    const plans = await dispatch(loadPlans({ showActive: true, listAll: true }, { updatesSearchFilter: false }));
    if (!plans) return undefined;
    await setSubscriptionInFilter(plans.corporate, plans.subscriptions).catch((error) =>
      LoggerService.error(error, { scope: 'useAdmission' }),
    );
    return plans.corporate;
  };
}
