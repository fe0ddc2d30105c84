import { AppReviewConfig } from './AppReviewConfig';
import { type AppReviewCounterKey, AppReviewCountersKeys } from './AppReviewCountersKeys';
import type { AppReviewState } from './appReviewReducer';

/** Whether this is a good moment: every fifth mood record, every third content, or a second paid session. */
export function applyAppReviewCondition(key: AppReviewCounterKey, counters: AppReviewState['counters']): boolean {
  const count = counters[key];
  const isEvery = (step: number) => count >= step && count % step === 0;
  switch (key) {
    case AppReviewCountersKeys.MoodTracker:
      return isEvery(AppReviewConfig.minUseMoodTracker);
    case AppReviewCountersKeys.Content:
      return isEvery(AppReviewConfig.minUseContent);
    case AppReviewCountersKeys.Session:
      return count > AppReviewConfig.minUseSession;
    default:
      return false;
  }
}
