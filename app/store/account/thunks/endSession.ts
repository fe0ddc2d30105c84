import { UsersAnalytics } from 'app/analytics/user/UsersAnalytics';
import { LoggerService } from 'app/config/logging/LoggerService';
import { forgetCookies } from 'app/platform/forgetCookies';
import { VelmoriSDK } from 'app/services/sdk/VelmoriSDK';
import { clearSafe } from 'app/services/session/clearSafe';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import type { AppThunk } from 'app/store/AppThunk';
import { LogoutActionCreators } from 'app/store/account/accountActionCreators';
import { pushLogout } from 'app/store/account/pushLogout';
import { AccountRecoveryActionCreator } from 'app/store/account-recovery/AccountRecoveryActionCreator';
import { ChatThunks } from 'app/store/chat/ChatThunks';
import { clearAllMessageLogs } from 'app/store/context-flow/clearAllMessageLogs';
import { DashboardThunks } from 'app/store/dashboard/DashboardThunks';
import { MyJourneyCreator } from 'app/store/journeys/MyJourneyCreator';
import { BookmarksActionCreators } from 'app/store/library/BookmarksActionCreators';
import { LibraryActionCreators } from 'app/store/library/LibraryActionCreators';
import { LibraryThunks } from 'app/store/library/LibraryThunks';
import { MoodTrackerDiaryActionCreators } from 'app/store/mood-tracker-diary/MoodTrackerDiaryActionCreators';
import { NotificationFeedActionCreators } from 'app/store/notification-feed/NotificationFeedActionCreators';
import { OmviActionCreator } from 'app/store/omvi/OmviActionCreator';
import { unreadRecords } from 'app/store/persistence/unreadRecords';
import { PlayerActionCreators } from 'app/store/player/PlayerActionCreators';
import { PostOnboardingActionCreator } from 'app/store/post-onboarding/PostOnboardingActionCreator';
import { WelcomeActionCreator } from 'app/store/welcome/WelcomeActionCreator';

/** The steps of `logOut`. One that fails ends the chain. */
export function endSession(): AppThunk<Promise<void>> {
  return async (dispatch) => {
    // The player sends a last report. It reaches this user's profile only while the session lasts.
    dispatch(PlayerActionCreators.stop());
    // Early, because its listeners need the session and the storage to take this phone off the servers' lists.
    await pushLogout();
    await VelmoriSDK.clearCache();
    await clearSafe();
    await unreadRecords.drop();
    dispatch(PostOnboardingActionCreator.resetFlow());
    dispatch(MoodTrackerDiaryActionCreators.resetDiary());
    await UsersAnalytics.reset();
    void dispatch(clearAllMessageLogs());
    await VelmoriApiAdapter.logOut();
    // With the cookies, a web page would still know this person when the next user opens it.
    forgetCookies();
    // Once more: answers that came during the steps above have filled the cache again.
    await VelmoriSDK.clearCache();

    dispatch(BookmarksActionCreators.clean());
    dispatch(LibraryActionCreators.forgetInterests());
    dispatch(AccountRecoveryActionCreator.cleanAccountRecovery());
    dispatch(WelcomeActionCreator.cleanWelcomeOnboarding());
    dispatch(OmviActionCreator.cleanOmviData());
    dispatch(MyJourneyCreator.reset());
    dispatch(ChatThunks.logout());
    LoggerService.setUser(null);
    dispatch(LogoutActionCreators.success());
    dispatch(DashboardThunks.logout());
    dispatch(NotificationFeedActionCreators.reset());
    void dispatch(LibraryThunks.loadLibrary());
  };
}
