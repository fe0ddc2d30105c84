import { useState } from 'react';

/** A flag whose operations keep their identity for the life of the component. */
export function useBooleanState(initialValue = false) {
  const [state, setState] = useState(initialValue);
  const [operations] = useState(() => ({
    setOn: () => setState(true),
    setOff: () => setState(false),
    toggle: () => setState((latest) => !latest),
  }));
  return { state, setState, ...operations };
}
