import { LoggerService } from 'app/config/logging/LoggerService';
import type { AppThunk } from 'app/store/AppThunk';
import { LibraryActionCreators } from 'app/store/library/LibraryActionCreators';
import { heartsPressedFromNow } from 'app/store/library/LibraryThunks';
import { findContentWidgets } from './contentWidgets';
import { DashboardActionCreators } from './DashboardActionCreators';
import { fetchDashboardLayout } from './fetchDashboardLayout';

/** Each load copies these counts when it begins, and compares them at its end to see what has happened meanwhile. */
const counts = { successes: 0, signOuts: 0, loads: 0 };
/** The answers to loads with a lower number are outdated, and are dropped. */
let firstUpToDate = 0;

export const DashboardThunks = {
  /**
   * Call it with `clearCache` after changing something that the home shows. If that load fails, the home hides its
   * widgets, since they are outdated. Never throws.
   */
  load: (clearCache = false) => loadLayout({ clearCache, isOutdated: clearCache }),

  /** Asks the server whether something has changed. After a failure, what is shown stays. Never throws. */
  refresh: () => loadLayout({ clearCache: true, isOutdated: false }),

  logout: (): AppThunk => (dispatch) => {
    counts.signOuts += 1;
    dispatch(DashboardActionCreators.logout());
  },
};

/**
 * The answer is dropped if the home has changed since, or if a later load has brought the server's answer. A later load
 * that was answered from the cache does not count, since its layout may be older.
 */
function loadLayout({ clearCache, isOutdated }: Record<'clearCache' | 'isOutdated', boolean>): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    counts.loads += 1;
    const atStart = { ...counts };
    if (isOutdated) firstUpToDate = atStart.loads;
    const { error: formerError, usingDraftVersion } = getState().dashboard;
    // After a failed load the cache still holds the outdated home.
    const asksServer = clearCache || Boolean(formerError);
    const isOvertaken = () => counts.signOuts !== atStart.signOuts || firstUpToDate > atStart.loads;

    const keepHearts = heartsPressedFromNow();
    dispatch(DashboardActionCreators.start());
    try {
      const layout = await fetchDashboardLayout(asksServer, usingDraftVersion);
      if (isOvertaken()) return;
      if (asksServer) firstUpToDate = atStart.loads;
      const contents = findContentWidgets(layout).flatMap((widget) => widget.data?.contents ?? []);
      if (contents.length > 0) dispatch(LibraryActionCreators.putContentOnStore(contents));
      dispatch(keepHearts);
      dispatch(DashboardActionCreators.success(layout));
      counts.successes += 1;
    } catch (error) {
      LoggerService.error(error, { scope: 'DashboardThunks.load' });
      const isShownTrue = !isOutdated && counts.successes !== atStart.successes;
      if (!isOvertaken() && !isShownTrue) dispatch(DashboardActionCreators.failure(error, isOutdated));
    }
  };
}
