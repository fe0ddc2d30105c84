import { accountPageRoutes } from './routes/accountPages';
import { accountRoutes } from './routes/accounts';
import { assistantRoutes } from './routes/assistant';
import { chatRoutes } from './routes/chat';
import { chatServiceRoutes } from './routes/chatService';
import { companyPlanRoutes } from './routes/companyPlans';
import { configurationRoutes } from './routes/configuration';
import { contentMediaRoutes } from './routes/contentMedia';
import { contentSearchRoutes } from './routes/contentSearch';
import { controlRoutes } from './routes/control';
import { crmRoutes } from './routes/crm';
import { customerRoutes } from './routes/customer';
import { dashboardRoutes } from './routes/dashboard';
import { exerciseResultRoutes } from './routes/exerciseResults';
import { feedRoutes } from './routes/feed';
import { formRoutes } from './routes/forms';
import { identityRoutes } from './routes/identity';
import { libraryRoutes } from './routes/library';
import { moodDiaryRoutes } from './routes/moodDiary';
import { passwordPageRoutes } from './routes/passwordPages';
import { pictureRoutes } from './routes/pictures';
import { placeRoutes } from './routes/places';
import { preferenceRoutes } from './routes/preferences';
import { professionalRatingRoutes } from './routes/professionalRatings';
import { professionalSearchRoutes } from './routes/professionalSearch';
import { professionalRoutes } from './routes/professionals';
import { profileRoutes } from './routes/profile';
import { queueRoutes } from './routes/queue';
import { recoveryRoutes } from './routes/recovery';
import { recurrenceRoutes } from './routes/recurrence';
import { relationshipRoutes } from './routes/relationships';
import { screeningRoutes } from './routes/screenings';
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
  assistantRoutes,
  chatRoutes,
  chatServiceRoutes,
  companyPlanRoutes,
  configurationRoutes,
  contentMediaRoutes,
  contentSearchRoutes,
  controlRoutes,
  crmRoutes,
  customerRoutes,
  dashboardRoutes,
  exerciseResultRoutes,
  feedRoutes,
  formRoutes,
  identityRoutes,
  libraryRoutes,
  moodDiaryRoutes,
  passwordPageRoutes,
  pictureRoutes,
  placeRoutes,
  preferenceRoutes,
  professionalRatingRoutes,
  professionalRoutes,
  professionalSearchRoutes,
  profileRoutes,
  queueRoutes,
  recoveryRoutes,
  recurrenceRoutes,
  relationshipRoutes,
  screeningRoutes,
  signUpRoutes,
  subscriptionRoutes,
  surveyRoutes,
  taxonomyRoutes,
  urgentCareRoutes,
  vendorPageRoutes,
  voucherRoutes,
  webPageRoutes,
];
