import { showFailureToast } from 'app/components/alerts/showFailureToast';
import { failureText } from 'app/components/requests/failureText';
import { useRequest } from 'app/components/requests/useRequest';
import { MatchmakingService } from 'app/services/matchmaking/MatchmakingService';
import { currentProfileSelector } from 'app/store/account/accountSelectors';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { MatchmakingActionCreator } from 'app/store/matchmaking/MatchmakingActionCreator';
import type { MatchmakingFilters } from 'app/store/matchmaking/MatchmakingState';
import { MatchmakingThunks } from 'app/store/matchmaking/MatchmakingThunks';
import { matchmakingFiltersSelector } from 'app/store/matchmaking/matchmakingSelectors';
import { createContext, type ReactNode, use, useLayoutEffect, useState } from 'react';

const MatchmakingContext = createContext<ReturnType<typeof useOpenFlow> | undefined>(undefined);

const onFailure = (error: unknown) => showFailureToast(failureText(error));

/** What the screens of the open flow share. The answers are in the store, which keeps them after the flow is closed. */
export function MatchmakingContextProvider({ trackingFrom, children }: { trackingFrom?: string; children: ReactNode }) {
  const dispatch = useAppDispatch();
  const flow = useOpenFlow(trackingFrom);

  // The screens wait for this: the form must not show answers that are about to be cleared.
  const [isReady, setIsReady] = useState(false);
  useLayoutEffect(() => {
    dispatch(MatchmakingThunks.openFlow());
    setIsReady(true);
  }, [dispatch]);

  return <MatchmakingContext value={flow}>{isReady && children}</MatchmakingContext>;
}

export function useMatchmaking() {
  const flow = use(MatchmakingContext);
  if (!flow) throw new Error('useMatchmaking should be used inside a MatchmakingContextProvider');
  return flow;
}

function useOpenFlow(trackingFrom?: string) {
  const dispatch = useAppDispatch();
  const [from, setFrom] = useState(trackingFrom);
  if (trackingFrom && trackingFrom !== from) setFrom(trackingFrom);

  const reasonsRequest = useRequest((signal) => dispatch(MatchmakingThunks.loadReasons({ signal, onFailure })), [], {
    scope: 'matchmaking.reasons',
  });
  const categoriesRequest = useRequest(loadCategories, [], { scope: 'matchmaking.categories' });

  return {
    from,
    profileId: useAppSelector(currentProfileSelector)?.id,
    filters: useAppSelector(matchmakingFiltersSelector).filters,
    reasonsRequest,
    categoriesRequest,
    setPartialFilter: (fields: Partial<MatchmakingFilters>) => dispatch(MatchmakingActionCreator.updateFilters(fields)),
    clearForm: () => dispatch(MatchmakingThunks.clearForm()),
    onSaveCategoriesOptions: (signal: AbortSignal) => dispatch(MatchmakingThunks.saveAnswers({ signal, onFailure })),
    onLoadRecommendations: (isFirstPage: boolean, signal: AbortSignal) =>
      dispatch(MatchmakingThunks.loadRecommendations(isFirstPage, { signal, onFailure })),
  };
}

async function loadCategories(signal: AbortSignal) {
  try {
    return await MatchmakingService.loadCategories();
  } catch (error) {
    if (!signal.aborted) onFailure(error);
    throw error;
  }
}
