import type { AppThunk } from 'app/store/AppThunk';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { MyJourneyCreator } from 'app/store/journeys/MyJourneyCreator';
import { contentCompletionByIdSelector } from 'app/store/library/librarySelectors';
import { playerContentInProgressSelector, playerIsVisibilitySelector } from 'app/store/player/playerSelectors';
import type { RootState } from 'app/store/RootState';
import { useEffect } from 'react';
import { useStore } from 'react-redux';

const followPlayer: AppThunk = (dispatch, getState) => {
  const state = getState();
  const { journey, loading, refreshing } = state.journeys;
  if (!playerIsVisibilitySelector(state) || !journey || loading || refreshing) return;
  const completionById = contentCompletionByIdSelector(state);
  const contentId = Number(playerContentInProgressSelector(state)?.id);
  dispatch(MyJourneyCreator.updateDimensionsCompletion({ completionById, contentId }));
};

/** Keeps the dimensions' counts in step with the player, without a render at each of its many reports. */
export function useWatchJourneyPlayerProgress(): void {
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();

  useEffect(() => {
    const watched = (state: RootState) => playerIsVisibilitySelector(state) && contentCompletionByIdSelector(state);
    let seen: ReturnType<typeof watched> = false;
    function onChange() {
      const current = watched(store.getState());
      if (current === seen) return;
      seen = current;
      dispatch(followPlayer);
    }
    onChange();
    return store.subscribe(onChange);
  }, [store, dispatch]);
}
