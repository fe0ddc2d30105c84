import type { Identifier } from 'app/services/Identifier';
import { getFilterPersistentState } from 'app/store/account/search-filter/getFilterPersistentState';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { findProfessionalById } from 'app/store/professionals/professionalThunks';
import { useEffect, useEffectEvent } from 'react';

export interface ProfessionalSelection {
  isReady: boolean;
  /** The plan that is chosen in the search. */
  subscriptionId?: Identifier;
}

interface SelectionOptions<State> {
  state: State;
  onChangeState: (update: (state: State) => State) => void;
  professionalId?: Identifier;
}

/**
 * Loads a professional into the store, once, for a screen that shows their free times outside the profile. Until the
 * answer comes the store holds whoever was shown before: draw its professional only while it has this id.
 */
export function useSelectProfessional<State extends ProfessionalSelection>(options: SelectionOptions<State>): void {
  const { state, onChangeState, professionalId } = options;
  const dispatch = useAppDispatch();

  const select = useEffectEvent(async () => {
    if (professionalId) void dispatch(findProfessionalById(professionalId));
    onChangeState((former) => ({ ...former, isReady: true }));
    const filter = await getFilterPersistentState();
    onChangeState((former) => ({ ...former, subscriptionId: filter?.subscriptionId ?? undefined }));
  });

  useEffect(() => {
    if (!state.isReady) void select();
  }, [state.isReady]);
}
