import { useBooleanState } from './useBooleanState';

export function useVisibilityState(initialValue = false) {
  const { state, setOn, setOff, toggle, setState } = useBooleanState(initialValue);
  return { visible: state, setVisible: setOn, setHidden: setOff, toggle, setState };
}
