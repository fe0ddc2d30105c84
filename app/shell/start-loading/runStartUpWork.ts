import { UsersAnalytics } from 'app/analytics/user/UsersAnalytics';
import { attempt } from 'app/config/logging/attempt';
import { ConformAppTrackingTransparency } from 'app/config/tracking/ConformAppTrackingTransparency';
import type { AppDispatch } from 'app/store/AppThunk';
import { AppReviewHelper } from 'app/store/app-review/AppReviewHelper';
import { AppStateActionCreator } from 'app/store/app-state/AppStateActionCreator';
import { AppStateHelper } from 'app/store/app-state/AppStateHelper';
import { delay } from 'app/utils/delay';
import { startNotificationServices } from './startNotificationServices';

const ANALYTICS_WAIT_MS = 2000;

/** Ends when the app may draw: once analytics knows its user, or after two seconds if that takes longer. */
export async function runStartUpWork(dispatch: AppDispatch): Promise<void> {
  // No step may keep the person out of the app.
  await attempt('AppStateHelper.init', () => AppStateHelper.init());

  const analytics = attempt('UsersAnalytics.setup', () => UsersAnalytics.setup());
  attempt('ConformAppTrackingTransparency.init', () => ConformAppTrackingTransparency.init());
  attempt('startNotificationServices', startNotificationServices);
  dispatch(AppStateActionCreator.setAppReady());
  attempt('AppReviewHelper.init', () => AppReviewHelper.init());

  await Promise.race([analytics, delay(ANALYTICS_WAIT_MS)]);
}
