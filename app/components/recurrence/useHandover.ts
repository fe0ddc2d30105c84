import { fromThisScreen } from 'app/navigation/fromThisScreen';
import { useRef } from 'react';

/** Between a sheet or a screen that goes and the one that takes its place. */
export const HANDOVER_MS = 500;

/**
 * A press that acts at once and ends with `then` after the handover, also when its component has gone by then.
 * Presses in between are ignored.
 */
export function useHandover(now: () => void, then: () => void): () => void {
  const isPending = useRef(false);
  return () => {
    if (isPending.current) return;
    isPending.current = true;
    now();
    const afterwards = fromThisScreen();
    setTimeout(() => {
      isPending.current = false;
      afterwards(then);
    }, HANDOVER_MS);
  };
}
