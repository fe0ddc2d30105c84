import { useState } from 'react';

interface FetchingState {
  loading: boolean;
  error: boolean;
}

const LOADING: FetchingState = { loading: true, error: false };
const LOADED: FetchingState = { loading: false, error: false };
const FAILED: FetchingState = { loading: false, error: true };

/**
 * The state of a fetch, with whatever else the caller keeps in it. Each operation takes fields that are merged
 * last, and keeps its identity for the life of the component.
 */
export function useFetchingState<Extra extends object = object>(initialState?: FetchingState & Extra) {
  type State = FetchingState & Extra;
  const [state, setState] = useState(initialState ?? (LOADING as State));
  const [operations] = useState(() => {
    const merging = (fixed?: FetchingState) => (fields?: Partial<State>) =>
      setState((latest) => ({ ...latest, ...fixed, ...fields }));
    return {
      setOn: merging(LOADING),
      setOff: merging(LOADED),
      setOnError: merging(FAILED),
      setOffError: merging(LOADED),
      onSetState: merging(),
    };
  });
  return { ...state, ...operations, setState };
}
