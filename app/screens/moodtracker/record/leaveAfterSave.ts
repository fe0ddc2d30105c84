import { getRemoteConfigValue } from 'app/config/remote-config/getRemoteConfigValue';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { openLink } from 'app/navigation/deep-links/openLink';
import { NavigationService } from 'app/navigation/NavigationService';
import { MAIN_SCREEN } from 'app/navigation/routes/main';
import {
  MOODTRACKER_DIARY_RECORDS,
  MOODTRACKER_DIARY_SCREEN,
  type MoodFlowParams,
} from 'app/navigation/routes/moodtracker';
import { AppReviewCountersKeys } from 'app/store/app-review/AppReviewCountersKeys';
import { AppReviewHelper } from 'app/store/app-review/AppReviewHelper';

export function leaveAfterSave(
  { postRedirect, source, targetDate }: MoodFlowParams,
  isRetroactive: boolean,
): Promise<unknown> {
  if (postRedirect) {
    NavigationService.navigate(MAIN_SCREEN, {});
    // A session is about to begin: no moment to ask for a review.
    return openLink(postRedirect);
  }

  if (source === 'diary') {
    NavigationService.navigateNested(MOODTRACKER_DIARY_SCREEN, MOODTRACKER_DIARY_RECORDS, { targetDate });
  } else if (isRetroactive || getRemoteConfigValue(RemoteConfigKeys.MoodTrackerRedirectDiaryTest)) {
    NavigationService.replaceNested(MOODTRACKER_DIARY_SCREEN, MOODTRACKER_DIARY_RECORDS, { targetDate });
  } else {
    NavigationService.navigate(MAIN_SCREEN, {});
  }
  return AppReviewHelper.conditionalAppReview(AppReviewCountersKeys.MoodTracker);
}
