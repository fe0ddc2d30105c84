/*
 * Builds the actions for loading the home, choosing its version and signing out. A load dispatches
 * `start` and then `success` or `failure`, or neither of them if its outcome no longer counts.
 */
import type { DashboardLayout } from 'app/services/dashboard/DashboardLayout';
import type { Identifier } from 'app/services/Identifier';
import { DashboardActions } from './DashboardActions';

export const DashboardActionCreators = {
  start: () => ({ type: DashboardActions.GET_DASHBOARD_REQUEST }),
  success: (layout?: DashboardLayout) => ({ type: DashboardActions.GET_DASHBOARD_SUCCESS, payload: { layout } }),
  /** `isOutdated` means that the widgets in the store are known to be out of date. */
  failure: (error: unknown, isOutdated = false) => ({
    type: DashboardActions.GET_DASHBOARD_FAILURE,
    payload: { error, isOutdated },
  }),
  // Later loads pass this version to the service, and ask the server even without `clearCache`.
  setDraftVersion: (version: Identifier) => ({ type: DashboardActions.SET_DRAFT_VERSION, payload: { version } }),
  setPublishedVersion: () => ({ type: DashboardActions.SET_PUBLISHED_VERSION }),
  logout: () => ({ type: DashboardActions.LOGOUT_DASHBOARD }),
};
