const DAYS_BETWEEN = { day: 1, week: 7 };

/** The first repetition after `now`. It counts calendar days, so the time of day survives a change of the clocks. */
export function nextFireTime(firesAt: number, repeatType: 'day' | 'week', now: number): number {
  const next = new Date(firesAt);
  while (next.getTime() <= now) next.setDate(next.getDate() + DAYS_BETWEEN[repeatType]);
  return next.getTime();
}
