import { accountScreens } from 'app/screens/account/screens';
import { adminManagerScreens } from 'app/screens/admin-manager/screens';
import { authScreens } from 'app/screens/auth/screens';
import { benefitsScreens } from 'app/screens/benefits/screens';
import { bookingScreens } from 'app/screens/booking/screens';
import { chatScreens } from 'app/screens/chat/screens';
import { checkoutScreens } from 'app/screens/checkout/screens';
import { conciergeScreens } from 'app/screens/concierge/screens';
import { contentScreens } from 'app/screens/content/screens';
import { dependentsScreens } from 'app/screens/dependents/screens';
import { embeddedPageScreens } from 'app/screens/embedded-page/screens';
import { initialReceptionScreens } from 'app/screens/initial-reception/screens';
import { libraryScreens } from 'app/screens/library/screens';
import { matchmakingScreens } from 'app/screens/matchmaking/screens';
import { moodtrackerScreens } from 'app/screens/moodtracker/screens';
import { myJourneysScreens } from 'app/screens/my-journeys/screens';
import { mySessionsScreens } from 'app/screens/my-sessions/screens';
import { notificationFeedScreens } from 'app/screens/notification-feed/screens';
import { notificationSettingsScreens } from 'app/screens/notification-settings/screens';
import { omviScreens } from 'app/screens/omvi/screens';
import { orlinScreens } from 'app/screens/orlin/screens';
import { populationMappingScreens } from 'app/screens/population-mapping/screens';
import { postOnboardingScreens } from 'app/screens/post-onboarding/screens';
import { professionalProfileScreens } from 'app/screens/professional-profile/screens';
import { profileScreens } from 'app/screens/profile/screens';
import { recurringSessionsScreens } from 'app/screens/recurring-sessions/screens';
import { searchScreens } from 'app/screens/search/screens';
import { sessionInsightsScreens } from 'app/screens/session-insights/screens';
import { sosScreens } from 'app/screens/sos/screens';
import { subscriptionsScreens } from 'app/screens/subscriptions/screens';
import { supportScreens } from 'app/screens/support/screens';
import { surveysScreens } from 'app/screens/surveys/screens';
import { triageRecommendationsScreens } from 'app/screens/triage-recommendations/screens';
import { welcomeFlowScreens } from 'app/screens/welcome/screens';
import { StoryBookStack } from 'app/storybook/StoryBookStack';

/** Every screen of the late part, by the name that `lateScreen` takes. A screen's code runs when it is first opened. */
export const screens = {
  ...accountScreens,
  ...adminManagerScreens,
  ...authScreens,
  ...benefitsScreens,
  ...bookingScreens,
  ...chatScreens,
  ...checkoutScreens,
  ...conciergeScreens,
  ...contentScreens,
  ...dependentsScreens,
  ...embeddedPageScreens,
  ...initialReceptionScreens,
  ...libraryScreens,
  ...matchmakingScreens,
  ...moodtrackerScreens,
  ...myJourneysScreens,
  ...mySessionsScreens,
  ...notificationFeedScreens,
  ...notificationSettingsScreens,
  ...omviScreens,
  ...orlinScreens,
  ...populationMappingScreens,
  ...postOnboardingScreens,
  ...professionalProfileScreens,
  ...profileScreens,
  ...recurringSessionsScreens,
  ...searchScreens,
  ...sessionInsightsScreens,
  ...sosScreens,
  ...subscriptionsScreens,
  ...supportScreens,
  ...surveysScreens,
  ...triageRecommendationsScreens,
  ...welcomeFlowScreens,
  StoryBookStack: () => StoryBookStack,
};
