import { AppReviewConfig } from './AppReviewConfig';

const DAY_MS = 24 * 60 * 60 * 1000;

export function isDateForAppReview(lastShowing: string | null, now: Date): boolean {
  if (!lastShowing) return true;
  return now.getTime() - new Date(lastShowing).getTime() >= AppReviewConfig.minDaysAppReview * DAY_MS;
}
