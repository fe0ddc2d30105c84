import { UsersAnalytics } from 'app/analytics/user/UsersAnalytics';
import { LoggerService } from 'app/config/logging/LoggerService';
import type { SessionUser } from 'app/services/session/SessionUser';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import type { AppThunk } from 'app/store/AppThunk';
import { LibraryThunks } from 'app/store/library/LibraryThunks';
import { forgetFormerUser } from './forgetFormerUser';
import { getSubscriptions } from './getSubscriptions';
import { type AfterGetProfile, loadSessionProfile, SessionEndedError } from './loadSessionProfile';

/** How every session starts, whichever way it began. It ends once the loads have been started. */
export function triggerNewSessionTasks(
  user: SessionUser,
  showWarning = false,
  afterGetProfile?: AfterGetProfile,
): AppThunk<Promise<void>> {
  return async (dispatch) => {
    await dispatch(forgetFormerUser(user.userId));
    if (VelmoriApiAdapter.currentUserId !== user.userId) return afterGetProfile?.(new SessionEndedError());

    UsersAnalytics.setAnalyticsUser(user);
    LoggerService.setUser(user);
    void dispatch(loadSessionProfile(afterGetProfile));
    void dispatch(getSubscriptions(showWarning));
    void dispatch(LibraryThunks.loadBookmarks());
  };
}
