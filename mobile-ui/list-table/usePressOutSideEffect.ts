import { useLatest } from 'app/hooks/useLatest';
import { useContext, useEffect, useState } from 'react';
import type { View } from 'react-native';
import { type IPressOutSide, PressOutSideContext } from './PressOutSideContext';

/** Watches views for touches outside them, at most until the component unmounts. Both functions keep their identity. */
export function usePressOutSideEffect(callback: () => void) {
  const touches = useContext(PressOutSideContext);
  if (!touches) throw new Error('usePressOutSideEffect should be used inside a PressOutSideProvider');

  const latestCallback = useLatest(callback);
  const [{ subscribe, unSubscribe, endAll }] = useState(() => createWatches(touches, latestCallback));
  useEffect(() => endAll, [endAll]);
  return { subscribe, unSubscribe };
}

function createWatches(touches: IPressOutSide, callback: { readonly current: () => void }) {
  const watches: AbortController[] = [];
  return {
    subscribe(view: View | null) {
      if (!view) return;
      const watch = new AbortController();
      watches.push(watch);
      touches.subscribe(view, watch.signal, () => callback.current());
    },
    /** Ends the latest watch. */
    unSubscribe: () => watches.pop()?.abort(),
    endAll() {
      for (const watch of watches.splice(0)) watch.abort();
    },
  };
}
