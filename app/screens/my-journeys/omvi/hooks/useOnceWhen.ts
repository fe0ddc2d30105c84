import { useEffect, useEffectEvent, useRef } from 'react';

/** Acts the first time that the condition holds, and never again while the component lives, even after a failure. */
export function useOnceWhen(isDue: boolean, action: () => unknown): void {
  const isDone = useRef(false);
  const act = useEffectEvent(action);
  useEffect(() => {
    if (!isDue || isDone.current) return;
    isDone.current = true;
    act();
  }, [isDue]);
}
