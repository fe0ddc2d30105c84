import { useIsFocused, useNavigation } from '@react-navigation/native';
import { I18n } from 'app/config/translations/I18n';
import { goBackOrHome } from 'app/navigation/leaveToHome';
import { useWhenInFront } from 'app/navigation/whenInFront';
import { systemAlert } from 'app/platform/systemAlert';
import type { Identifier } from 'app/services/Identifier';
import { findSearchPlan } from 'app/store/account/thunks/findSearchPlan';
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
  const whenInFront = useWhenInFront();
  const [admission, setAdmission] = useState<{ searchPlanId?: Identifier }>();
  const [error, setError] = useState<unknown>();
  const [tries, setTries] = useState(0);

  function turnAway(reason: string) {
    systemAlert.show('', reason, [{ text: I18n.t('PROFESSIONAL.BARRED_BUTTON') }]);
    goBackOrHome(navigation);
  }

  const admit = useEffectEvent(async (signal: AbortSignal) => {
    // Without the plans nobody knows who may come in, or at what price.
    const searchPlanId = await dispatch(findSearchPlan());
    const verdict = await dispatch(checkCoordinatedCarePermission());
    if (signal.aborted) return;
    if (verdict?.itBlockedProfessionalDetails) return whenInFront(() => signal.aborted || turnAway(verdict.text));
    setAdmission({ searchPlanId });
  });

  useEffect(() => {
    if (!isFocused) return;
    const stay = new AbortController();
    admit(stay.signal).catch((failure) => stay.signal.aborted || setError(failure));
    return () => stay.abort();
  }, [isFocused, tries]);

  function retry() {
    setError(undefined);
    setTries(tries + 1);
  }
  return { admission, error: admission ? undefined : error, retry };
}
