import { formatTimerToMMSS } from 'app/utils/formatTimerToMMSS';
import { useEffect, useEffectEvent, useState } from 'react';

const TICK_MS = 1000;

/** An instant that cannot be read counts as past. */
const timeUntil = (instant: string) => Math.max(Date.parse(instant) - Date.now(), 0) || 0;

/** The time left until an instant, as MM:SS. It follows the clock, so a late tick catches up. */
export function useTimeCounter(expiredAt: string, onTimeExpired?: () => void): string {
  const [remainingMs, setRemainingMs] = useState(() => timeUntil(expiredAt));
  const expire = useEffectEvent(() => onTimeExpired?.());

  useEffect(() => {
    setRemainingMs(timeUntil(expiredAt));
    const timer = setInterval(() => {
      const left = timeUntil(expiredAt);
      setRemainingMs(left);
      if (left > 0) return;
      clearInterval(timer);
      expire();
    }, TICK_MS);
    return () => clearInterval(timer);
  }, [expiredAt]);

  return formatTimerToMMSS(remainingMs);
}
