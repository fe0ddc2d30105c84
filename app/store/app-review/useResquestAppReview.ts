import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { useRef } from 'react';
import { AppReviewHelper } from './AppReviewHelper';

/** One mounted screen makes one attempt at most, also when the store's review turns out to be unavailable. */
export function useResquestAppReview() {
  const shouldRequestReview = useAppSelector((state) => state.appReview.shouldRequestReview);
  const hasRequested = useRef(false);

  function requestAppReview(): void {
    if (hasRequested.current || !shouldRequestReview) return;
    hasRequested.current = true;
    void AppReviewHelper.requestAppReview();
  }

  return { requestAppReview };
}
