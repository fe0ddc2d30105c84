/** The time left of a countdown. A second that has begun counts, so "00:00" means that it is over. */
export function formatTimerToMMSS(milliseconds: number): string {
  const seconds = Math.ceil(Math.max(milliseconds, 0) / 1000);
  return [Math.floor(seconds / 60), seconds % 60].map((part) => String(part).padStart(2, '0')).join(':');
}
