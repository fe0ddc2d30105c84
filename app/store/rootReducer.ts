import { combineReducers } from 'redux';
import { accountRootReducer } from './account/accountReducer';
import { accountRecoveryPersistence } from './account-recovery/accountRecoveryPersistence';
import { accountRecoveryReducer } from './account-recovery/accountRecoveryReducer';
import { appReviewPersistence } from './app-review/appReviewPersistence';
import { appReviewReducer } from './app-review/appReviewReducer';
import { appStatePersistence } from './app-state/appStatePersistence';
import { appStateReducer } from './app-state/appStateReducer';
import { appointmentRootReducer } from './appointments/appointmentRootReducer';
import { createCatalogReducer } from './catalogs/createCatalogReducer';
import { chatRootReducer } from './chat/chatRootReducer';
import { conditionalDisplayPersistence } from './conditional-display/conditionalDisplayPersistence';
import { conditionalDisplayReducer } from './conditional-display/conditionalDisplayReducer';
import { contextFlowReducer } from './context-flow/contextFlowReducer';
import { customerRelationshipPersistence } from './customer-relationships/customerRelationshipPersistence';
import { customerRelationshipRootReducer } from './customer-relationships/customerRelationshipRootReducer';
import { DashboardPersistConfig } from './dashboard/DashboardPersistConfig';
import { dashboardRootReducer } from './dashboard/dashboardRootReducer';
import { feedbackReducer } from './feedback/feedbackReducer';
import { myJourneysRootReducer } from './journeys/myJourneysRootReducer';
import { libraryPersistence } from './library/libraryPersistence';
import { libraryRootReducer } from './library/libraryRootReducer';
import { matchmakingPersistence } from './matchmaking/matchmakingPersistence';
import { matchmakingReducer } from './matchmaking/matchmakingReducer';
import { moodTrackerDiaryRootReducer } from './mood-tracker-diary/moodTrackerDiaryRootReducer';
import { notificationFeedRootReducer } from './notification-feed/notificationFeedRootReducer';
import { omviRootReducer } from './omvi/omviRootReducer';
import { onboardingPersistence } from './onboarding/onboardingPersistence';
import { onboardingReducer } from './onboarding/onboardingReducer';
import { persistSlice } from './persistence/persistSlice';
import { playerRootReducer } from './player/playerRootReducer';
import { postJourneyRatingReducer } from './post-journey-rating/postJourneyRatingReducer';
import { postOnboardingPersistence } from './post-onboarding/postOnboardingPersistence';
import { postOnboardingReducer } from './post-onboarding/postOnboardingReducer';
import { postSessionRatingReducer } from './post-session-rating/postSessionRatingReducer';
import { professionalRootReducer } from './professionals/professionalRootReducer';
import { receptionReducer } from './reception/receptionReducer';
import { recurrencePersistence } from './recurrence/recurrencePersistence';
import { recurrenceReducer } from './recurrence/recurrenceReducer';
import { sessionInsightsPersistence } from './session-insights/sessionInsightsPersistence';
import { sessionInsightsReducer } from './session-insights/sessionInsightsReducer';
import { tagsReducer } from './tags/tagsReducer';
import { welcomePersistence } from './welcome/welcomePersistence';
import { welcomeReducer } from './welcome/welcomeReducer';

export const rootReducer = combineReducers({
  appShell: feedbackReducer,
  tags: tagsReducer,
  account: accountRootReducer,
  contextFlow: contextFlowReducer,
  professionals: professionalRootReducer,
  appointments: appointmentRootReducer,
  specialties: createCatalogReducer('specialties'),
  complaints: createCatalogReducer('complaints'),
  languages: createCatalogReducer('languages'),
  ethnicities: createCatalogReducer('ethnicities'),
  journeys: myJourneysRootReducer,
  player: playerRootReducer,
  library: persistSlice(libraryPersistence, libraryRootReducer),
  onboarding: persistSlice(onboardingPersistence, onboardingReducer),
  welcome: persistSlice(welcomePersistence, welcomeReducer),
  accountRecovery: persistSlice(accountRecoveryPersistence, accountRecoveryReducer),
  omvi: omviRootReducer,
  appState: persistSlice(appStatePersistence, appStateReducer),
  appReview: persistSlice(appReviewPersistence, appReviewReducer),
  conditionalDisplay: persistSlice(conditionalDisplayPersistence, conditionalDisplayReducer),
  dashboard: persistSlice(DashboardPersistConfig, dashboardRootReducer),
  customerRelationships: persistSlice(customerRelationshipPersistence, customerRelationshipRootReducer),
  moodTrackerDiary: moodTrackerDiaryRootReducer,
  notificationFeed: notificationFeedRootReducer,
  chat: chatRootReducer,
  sessionInsights: persistSlice(sessionInsightsPersistence, sessionInsightsReducer),
  recurrence: persistSlice(recurrencePersistence, recurrenceReducer),
  postSessionRating: postSessionRatingReducer,
  postJourneyRating: postJourneyRatingReducer,
  reception: receptionReducer,
  postOnboarding: persistSlice(postOnboardingPersistence, postOnboardingReducer),
  matchmaking: persistSlice(matchmakingPersistence, matchmakingReducer),
});
