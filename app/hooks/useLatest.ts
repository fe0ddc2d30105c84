import { useInsertionEffect, useRef } from 'react';

/** A ref to the value of the last render, for listeners and timers that outlive the render that made them. */
export function useLatest<Value>(value: Value): { readonly current: Value } {
  const ref = useRef(value);
  // Runs before all other effects, those of children too.
  useInsertionEffect(() => {
    ref.current = value;
  });
  return ref;
}
