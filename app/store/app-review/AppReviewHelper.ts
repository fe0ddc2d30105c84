import { LoggerService } from 'app/config/logging/LoggerService';
import { inAppReview } from 'app/platform/inAppReview';
import { helpInSight } from 'app/store/helpInSight';
import { storeRef } from 'app/store/storeRef';
import { AppReviewActionCreator } from './AppReviewActionCreator';
import { AppReviewConfig } from './AppReviewConfig';
import type { AppReviewCounterKey } from './AppReviewCountersKeys';
import { applyAppReviewCondition } from './applyAppReviewCondition';
import { isDateForAppReview } from './isDateForAppReview';
import { trackAppReview } from './trackAppReview';

const appReview = () => storeRef.getState().appReview;

function logFailure(error: unknown): void {
  LoggerService.error(error, { scope: 'AppReviewHelper.requestAppReview' });
}

/** Asks the phone's store for a rating at good moments, at most once in 28 days and five times in all. */
export const AppReviewHelper = {
  /** Call it once at each start of the app. The quiet time after a prompt can end only then. */
  init(): void {
    const { displayed, lastShowing } = appReview();
    const isQuietPeriodOver = isDateForAppReview(lastShowing, new Date());
    if (displayed && isQuietPeriodOver) storeRef.dispatch(AppReviewActionCreator.setResetDisplayed());
    else AppReviewHelper.setShouldRequestReview(isQuietPeriodOver);
  },

  setShouldRequestReview(shouldRequest: boolean): void {
    const hasPromptsLeft = appReview().totalRequestsReview < AppReviewConfig.maxRequests;
    storeRef.dispatch(AppReviewActionCreator.shouldRequestReview(shouldRequest && hasPromptsLeft));
  },

  applyAppReviewCondition(key: AppReviewCounterKey): boolean {
    return applyAppReviewCondition(key, appReview().counters);
  },

  incrementCounter(key: AppReviewCounterKey): void {
    storeRef.dispatch(AppReviewActionCreator.incrementCounters(key));
  },

  setCounter(key: AppReviewCounterKey, value: number): void {
    storeRef.dispatch(AppReviewActionCreator.setCounter(key, value));
  },

  getConter(key: AppReviewCounterKey): number {
    return appReview().counters[key] ?? 0;
  },

  async conditionalAppReview(key: AppReviewCounterKey): Promise<void> {
    if (AppReviewHelper.applyAppReviewCondition(key)) await AppReviewHelper.requestAppReview();
  },

  /** Never fails, so nobody needs to wait for it. */
  async requestAppReview(): Promise<void> {
    const isAvailable = await inAppReview.isAvailable().catch(logFailure);
    // `shouldRequestReview` is read after the wait, so that two good moments in a row prompt once.
    // An audio can end while somebody is asking for help, which is no moment for a rating.
    if (!isAvailable || !appReview().shouldRequestReview || helpInSight.isHeld()) return;

    storeRef.dispatch(AppReviewActionCreator.setDisplayed());
    trackAppReview();
    inAppReview.request().catch(logFailure);
  },
};
