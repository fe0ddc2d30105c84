import { fromThisScreen } from 'app/navigation/fromThisScreen';
import { useRef } from 'react';

/** The pause between closing a sheet or a screen and opening the next one. */
export const HANDOVER_MS = 500;

/**
 * A press handler that runs `now` at once and `then` after the pause, even if its component has gone by that time.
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
