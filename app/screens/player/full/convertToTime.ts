import { formatTimerToMMSS } from 'app/utils/formatTimerToMMSS';

/** "01:05". Unlike a countdown, it drops the second that has begun. */
export function convertToTime(seconds: number): string {
  return formatTimerToMMSS(Math.floor(seconds || 0) * 1000);
}
