import { InsiderProfile } from 'app/analytics/engagement/InsiderProfile';
import { UsersAnalytics } from 'app/analytics/user/UsersAnalytics';
import { HttpRequestError, INVALID_REFRESH_TOKEN } from 'app/config/http-errors/legacy-http/HttpRequestError';
import { LoggerService } from 'app/config/logging/LoggerService';
import { askUntilAnswered } from 'app/platform/askUntilAnswered';
import type { AccountProfile } from 'app/services/account/AccountProfile';
import { SignInEnded } from 'app/services/session/SignIns';
import { watchSessionUser } from 'app/services/session/watchSessionUser';
import type { AppThunk } from 'app/store/AppThunk';
import { SessionActionCreators } from 'app/store/account/accountActionCreators';
import { AppReviewCountersKeys } from 'app/store/app-review/AppReviewCountersKeys';
import { AppReviewHelper } from 'app/store/app-review/AppReviewHelper';
import { fetchProfile } from './profileThunks';

/** Called after the first try for the profile, successful or not. It gets an error if the session is over by then. */
export type AfterGetProfile = (sessionEnded?: SignInEnded) => void;

/** The app works without the profile, so a failure holds up nobody: the request is repeated while the session lasts. */
export function loadSessionProfile(afterGetProfile?: AfterGetProfile): AppThunk<Promise<void>> {
  return async (dispatch) => {
    const isSameUser = watchSessionUser();
    let outcome = await dispatch(tryToLoadProfile(isSameUser));
    afterGetProfile?.(outcome === 'session-ended' ? new SignInEnded() : undefined);

    if (outcome === 'failed') {
      await askUntilAnswered(async () => {
        outcome = isSameUser() ? await dispatch(tryToLoadProfile(isSameUser)) : 'session-ended';
        return outcome !== 'failed';
      });
    }
    if (typeof outcome === 'object') await reportProfile(outcome);
  };
}

function tryToLoadProfile(isSameUser: () => boolean): AppThunk<Promise<AccountProfile | 'failed' | 'session-ended'>> {
  return async (dispatch) => {
    try {
      const profile = await dispatch(fetchProfile());
      return isSameUser() ? profile : 'session-ended';
    } catch (error) {
      if (!isSameUser()) return 'session-ended';
      if (error instanceof HttpRequestError && error.type === INVALID_REFRESH_TOKEN) {
        // The store answers this error with a sign-out.
        dispatch(SessionActionCreators.restoreFailure(error));
        return 'session-ended';
      }
      LoggerService.error(error, { scope: 'loadSessionProfile' });
      return 'failed';
    }
  };
}

async function reportProfile(profile: AccountProfile): Promise<void> {
  const paidSessions = profile.stats?.totalPaidSessions ?? 0;
  try {
    await Promise.all([
      UsersAnalytics.setProperties({ numberSessions: paidSessions }),
      InsiderProfile.setUser(profile),
      AppReviewHelper.setCounter(AppReviewCountersKeys.Session, paidSessions),
    ]);
  } catch (error) {
    LoggerService.error(error, { scope: 'loadSessionProfile.reportProfile' });
  }
}
