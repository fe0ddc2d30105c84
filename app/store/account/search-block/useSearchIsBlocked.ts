import { LoggerService } from 'app/config/logging/LoggerService';
import { askUntilAnswered } from 'app/platform/askUntilAnswered';
import type { AppThunk } from 'app/store/AppThunk';
import { accountSearchIsBlockedSelector, companyPlansSelector } from 'app/store/account/accountSelectors';
import { arePlansAwaitedSelector } from 'app/store/account/planSelectors';
import { getSubscriptions } from 'app/store/account/thunks/getSubscriptions';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { getIsCanAnswerCoordinatedCareThunk } from 'app/store/journeys/getIsCanAnswerCoordinatedCareThunk';
import { useEffect, useState } from 'react';

export function useSearchIsBlocked() {
  const dispatch = useAppDispatch();
  const block = useAppSelector(accountSearchIsBlockedSelector);
  const { corporateSubscriptions, isPendentCoordinatedCare, searchIsBlocked, searchBlockType } = block;
  const arePlansAwaited = useAppSelector(arePlansAwaitedSelector);
  const [isLoading, setIsLoading] = useState(false);

  // Each new list of plans asks again whether the screening may be answered.
  useEffect(() => {
    setIsLoading(isPendentCoordinatedCare);
    if (!isPendentCoordinatedCare) return;
    let isLatest = true;
    void dispatch(askWhetherScreeningIsOpen()).then((isAnswered) => {
      if (!isLatest) return;
      setIsLoading(false);
      if (!isAnswered) void askUntilAnswered(async () => !isLatest || dispatch(askWhetherScreeningIsOpen()));
    });
    return () => {
      isLatest = false;
    };
  }, [dispatch, corporateSubscriptions, isPendentCoordinatedCare]);

  async function refreshSearchBlockedStatus() {
    setIsLoading(true);
    const hasNewPlans = await dispatch(reloadCompanyPlans());
    if (!hasNewPlans) setIsLoading(false);
  }

  const isLoadingSearchIsBlocked = isLoading || arePlansAwaited;
  return { isLoadingSearchIsBlocked, searchIsBlocked, searchBlockType, refreshSearchBlockedStatus };
}

/** Resolves to whether the server has answered, not to its answer. */
function askWhetherScreeningIsOpen(): AppThunk<Promise<boolean>> {
  return async (dispatch) => {
    try {
      await dispatch(getIsCanAnswerCoordinatedCareThunk());
      return true;
    } catch (error) {
      LoggerService.error(error, { scope: 'useSearchIsBlocked' });
      return false;
    }
  };
}

function reloadCompanyPlans(): AppThunk<Promise<boolean>> {
  return async (dispatch, getState) => {
    const before = companyPlansSelector(getState());
    await dispatch(getSubscriptions());
    return companyPlansSelector(getState()) !== before;
  };
}
