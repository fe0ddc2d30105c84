import type { AppReviewCounterKey } from './AppReviewCountersKeys';
import { AppReviewHelper } from './AppReviewHelper';
import { useResquestAppReview } from './useResquestAppReview';

export function useConditionalAppReview(key: AppReviewCounterKey) {
  const { requestAppReview } = useResquestAppReview();
  return {
    /** Reads the counter when called, so it may follow `incrementCounter` in the same handler. */
    requestAppReview: () => {
      if (AppReviewHelper.applyAppReviewCondition(key)) requestAppReview();
    },
    incrementCounter: () => AppReviewHelper.incrementCounter(key),
    setCounter: (value: number) => AppReviewHelper.setCounter(key, value),
  };
}
