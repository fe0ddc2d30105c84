import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useRequest } from 'app/components/requests/useRequest';
import { I18n } from 'app/config/translations/I18n';
import { goBackOrHome } from 'app/navigation/leaveToHome';
import { useWhenInFront } from 'app/navigation/whenInFront';
import { systemAlert } from 'app/platform/systemAlert';
import { findSearchPlan } from 'app/store/account/thunks/findSearchPlan';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { checkCoordinatedCarePermission } from './checkCoordinatedCarePermission';

/**
 * Whether the user may see a profile. `admission` is absent until that is known; a user who may not is told why, and
 * sent back. Each return to the screen asks again, since a sign-in or a new benefit changes the answer and the price.
 */
export function useAdmission() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const whenInFront = useWhenInFront();

  function turnAway(reason: string) {
    systemAlert.show('', reason, [{ text: I18n.t('PROFESSIONAL.BARRED_BUTTON') }]);
    goBackOrHome(navigation);
  }

  async function admit(signal: AbortSignal) {
    // Without the plans nobody knows who may come in, or at what price.
    const searchPlanId = await dispatch(findSearchPlan());
    const verdict = await dispatch(checkCoordinatedCarePermission());
    if (!verdict?.itBlockedProfessionalDetails) return { searchPlanId };
    return void whenInFront(() => signal.aborted || turnAway(verdict.text));
  }

  const { data: admission, error, reload } = useRequest(admit, [], { scope: 'useAdmission', enabled: useIsFocused() });
  return { admission, error: admission ? undefined : error, retry: reload };
}
