import { LoggerService } from 'app/config/logging/LoggerService';
import type { AppThunk } from 'app/store/AppThunk';
import { LibraryActionCreators } from 'app/store/library/LibraryActionCreators';
import { heartsPressedFromNow } from 'app/store/library/LibraryThunks';
import { findContentWidgets } from './contentWidgets';
import { DashboardActionCreators } from './DashboardActionCreators';
import { fetchDashboardLayout } from './fetchDashboardLayout';

/** A load notes these when it begins, to learn at its end what has happened meanwhile. */
const counts = { successes: 0, signOuts: 0, loads: 0 };
/** Loads with a lower number than this one began too early to know the home as it is now. */
let firstUpToDate = 0;

export const DashboardThunks = {
  /**
   * Call it with `clearCache` after changing something that the home shows, which then is up to date at the return to
   * it. If that load fails the widgets go, since they are no longer true. Never throws.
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
 * A load is overtaken only by a change of the home, or by a later load that asks the server. Any other later load may
 * have been answered from the cache, with an older layout than this one brings.
 */
function loadLayout({ clearCache, isOutdated }: Record<'clearCache' | 'isOutdated', boolean>): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    counts.loads += 1;
    const atStart = { ...counts };
    if (isOutdated) firstUpToDate = atStart.loads;
    const { error: formerError, usingDraftVersion } = getState().dashboard;
    // What a failed load was to replace is still in the cache.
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
