import { accountPageRoutes } from './routes/accountPages';
import { accountRoutes } from './routes/accounts';
import { appointmentRoutes } from './routes/appointments';
import { assistantRoutes } from './routes/assistant';
import { availabilityRoutes } from './routes/availability';
import { bankPageRoutes } from './routes/bankPages';
import { botRoutes } from './routes/bot';
import { careJourneyRoutes } from './routes/careJourneys';
import { chatRoutes } from './routes/chat';
import { chatServiceRoutes } from './routes/chatService';
import { checkoutRoutes } from './routes/checkout';
import { companyPlanRoutes } from './routes/companyPlans';
import { configurationRoutes } from './routes/configuration';
import { contentMediaRoutes } from './routes/contentMedia';
import { contentSearchRoutes } from './routes/contentSearch';
import { controlRoutes } from './routes/control';
import { crmRoutes } from './routes/crm';
import { customerRoutes } from './routes/customer';
import { dashboardRoutes } from './routes/dashboard';
import { dataSharingRoutes } from './routes/dataSharing';
import { dependentRoutes } from './routes/dependents';
import { exerciseResultRoutes } from './routes/exerciseResults';
import { feedRoutes } from './routes/feed';
import { formRoutes } from './routes/forms';
import { identityRoutes } from './routes/identity';
import { journeyRatingRoutes } from './routes/journeyRatings';
import { libraryRoutes } from './routes/library';
import { matchmakingRoutes } from './routes/matchmaking';
import { moodDiaryRoutes } from './routes/moodDiary';
import { omviJourneyRoutes } from './routes/omviJourneys';
import { passwordPageRoutes } from './routes/passwordPages';
import { paymentProcessorRoutes } from './routes/paymentProcessor';
import { pictureRoutes } from './routes/pictures';
import { placeRoutes } from './routes/places';
import { planRoutes } from './routes/plans';
import { postOnboardingRoutes } from './routes/postOnboarding';
import { preferenceRoutes } from './routes/preferences';
import { professionalRatingRoutes } from './routes/professionalRatings';
import { professionalSearchRoutes } from './routes/professionalSearch';
import { professionalRoutes } from './routes/professionals';
import { profileRoutes } from './routes/profile';
import { queueRoutes } from './routes/queue';
import { receptionRoutes } from './routes/reception';
import { recoveryRoutes } from './routes/recovery';
import { recurrenceRoutes } from './routes/recurrence';
import { relationshipRoutes } from './routes/relationships';
import { screeningRoutes } from './routes/screenings';
import { sessionRatingRoutes } from './routes/sessionRatings';
import { signUpRoutes } from './routes/signUp';
import { subscriptionRoutes } from './routes/subscriptions';
import { surveyRoutes } from './routes/surveys';
import { taxonomyRoutes } from './routes/taxonomy';
import { urgentCareRoutes } from './routes/urgentCare';
import { vendorPageRoutes } from './routes/vendorPages';
import { voucherRoutes } from './routes/vouchers';
import { webPageRoutes } from './routes/webPages';

/** One entry for each file in `routes`. */
export const ALL_ROUTES = [
  accountPageRoutes,
  accountRoutes,
  appointmentRoutes,
  availabilityRoutes,
  assistantRoutes,
  careJourneyRoutes,
  bankPageRoutes,
  botRoutes,
  chatRoutes,
  checkoutRoutes,
  chatServiceRoutes,
  companyPlanRoutes,
  configurationRoutes,
  contentMediaRoutes,
  contentSearchRoutes,
  controlRoutes,
  crmRoutes,
  customerRoutes,
  dashboardRoutes,
  dataSharingRoutes,
  dependentRoutes,
  exerciseResultRoutes,
  feedRoutes,
  formRoutes,
  identityRoutes,
  libraryRoutes,
  matchmakingRoutes,
  moodDiaryRoutes,
  omviJourneyRoutes,
  passwordPageRoutes,
  paymentProcessorRoutes,
  pictureRoutes,
  placeRoutes,
  planRoutes,
  postOnboardingRoutes,
  preferenceRoutes,
  professionalRatingRoutes,
  professionalRoutes,
  professionalSearchRoutes,
  profileRoutes,
  queueRoutes,
  receptionRoutes,
  journeyRatingRoutes,
  recoveryRoutes,
  recurrenceRoutes,
  relationshipRoutes,
  screeningRoutes,
  sessionRatingRoutes,
  signUpRoutes,
  subscriptionRoutes,
  surveyRoutes,
  taxonomyRoutes,
  urgentCareRoutes,
  vendorPageRoutes,
  voucherRoutes,
  webPageRoutes,
];
