import { LoggerService } from 'app/config/logging/LoggerService';
import type { AppThunk } from 'app/store/AppThunk';
import { LibraryActionCreators } from 'app/store/library/LibraryActionCreators';
import { findContentWidgets } from './contentWidgets';
import { DashboardActionCreators } from './DashboardActionCreators';
import { fetchDashboardLayout } from './fetchDashboardLayout';

/** A load notes these when it begins, to learn at its end what has happened meanwhile. */
const counts = { successes: 0, signOuts: 0, loads: 0 };
/** The number of the latest load that went past the cache and has succeeded. */
let freshestLoad = 0;

export const DashboardThunks = {
  /**
   * Never throws. A load is overtaken only by a later one that went past the cache: another may have been answered
   * from there, with an older layout than the one that is still on its way.
   */
  load:
    (clearCache = false): AppThunk<Promise<void>> =>
    async (dispatch, getState) => {
      counts.loads += 1;
      const atStart = { ...counts };
      dispatch(DashboardActionCreators.start());
      try {
        const layout = await fetchDashboardLayout(clearCache, getState().dashboard.usingDraftVersion);
        if (counts.signOuts !== atStart.signOuts || freshestLoad > atStart.loads) return;
        if (clearCache) freshestLoad = atStart.loads;
        const contents = findContentWidgets(layout).flatMap((widget) => widget.data?.contents ?? []);
        if (contents.length > 0) dispatch(LibraryActionCreators.putContentOnStore(contents));
        dispatch(DashboardActionCreators.success(layout));
        counts.successes += 1;
      } catch (error) {
        LoggerService.error(error, { scope: 'DashboardThunks.load' });
        const isOvertaken = counts.signOuts !== atStart.signOuts || counts.successes !== atStart.successes;
        if (!isOvertaken) dispatch(DashboardActionCreators.failure(error));
      }
    },

  logout: (): AppThunk => (dispatch) => {
    counts.signOuts += 1;
    dispatch(DashboardActionCreators.logout());
  },
};
