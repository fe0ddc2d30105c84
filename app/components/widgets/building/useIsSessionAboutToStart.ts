import { checkIsSessionAboutToStart } from 'app/components/widgets/rules/checkIsSessionAboutToStart';
import { useAppFocusEffect } from 'app/hooks/useAppFocusEffect';
import { useInterval } from 'app/hooks/useInterval';
import { useState } from 'react';

const MINUTE_MS = 60_000;

/** Looks at the clock again each minute, and when the app comes back. */
export function useIsSessionAboutToStart(date?: string): boolean {
  const [reading, setReading] = useState(() => ({ date, now: new Date() }));
  const readClock = () => setReading({ date, now: new Date() });
  if (reading.date !== date) readClock();
  useInterval(readClock, date ? MINUTE_MS : null);
  useAppFocusEffect(readClock);
  return checkIsSessionAboutToStart(date, reading.now);
}
