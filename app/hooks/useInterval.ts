import { useEffect } from 'react';
import { useLatest } from './useLatest';

/** Calls the newest `onTick` at each interval. `null` pauses it. */
export function useInterval(onTick: () => void, intervalMs: number | null): void {
  const latestOnTick = useLatest(onTick);
  useEffect(() => {
    if (intervalMs === null) return;
    const timer = setInterval(() => latestOnTick.current(), intervalMs);
    return () => clearInterval(timer);
  }, [intervalMs, latestOnTick]);
}
