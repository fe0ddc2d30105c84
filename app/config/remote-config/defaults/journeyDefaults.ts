import { appointmentWidgetTestABKeys } from 'app/config/tables/appointmentWidgetTestABKeys';
import { CreateJourneyCardABKeys } from 'app/config/tables/CreateJourneyCardABKeys';
import { defaultTestimonials } from 'app/config/tables/defaultTestimonials';
import { MOCK_OMVI_REQUEST_CONFIG } from 'app/config/tables/MOCK_OMVI_REQUEST_CONFIG';
import { MockConfigPreferenceWithContextFlow } from 'app/config/tables/MockConfigPreferenceWithContextFlow';
import { MockOmviAnalyticData } from 'app/config/tables/MockOmviAnalyticData';
import { MyJourneyStartButtonABKeys } from 'app/config/tables/MyJourneyStartButtonABKeys';
import { OnlineSessionWidgetTestABKeys } from 'app/config/tables/OnlineSessionWidgetTestABKeys';
import { OrlinWidgetIntentTestABKeys } from 'app/config/tables/OrlinWidgetIntentTestABKeys';
import { SurveyList } from 'app/config/tables/SurveyList';
import { TriagePreferenceABKeys } from 'app/config/tables/TriagePreferenceABKeys';

export const journeyDefaults = {
  DASHBOARD_ORDER: [] as string[],
  DASHBOARD_TEMPLATE: '',
  /** Seconds. */
  DASHBOARD_CACHE_DURATION: 300,
  GENERAL_BANNER_WIDGET_ENABLED: true,
  ONLINE_SESSION_WIDGET_TEST_AB: OnlineSessionWidgetTestABKeys.variants.control,
  APPOINTMENT_WIDGET_TEST_AB: appointmentWidgetTestABKeys.variants.control,
  ORLIN_WIDGET_INTENT_TEST_AB: OrlinWidgetIntentTestABKeys.variants.control,
  ORLIN_IS_ONLINE_INTENT_ACTION: 'velmori://orlin/?intent=isonline',
  JOURNEY_PERCENTAGE_CONTENT_IS_COMPLETED: 90,
  JOURNEY_OMVI_START_TEMPLATE: 'default',
  JOURNEY_DIMENSIONS_UNLOCK_TYPE: 'unlocked',
  JOURNEY_START_BUTTON_TEST_AB: MyJourneyStartButtonABKeys.variants.A,
  JOURNEY_CREATE_CARD_AB_TEST: CreateJourneyCardABKeys.variants.A,
  GUIDED_JOURNEY_SURVEY_RESULT_REQUEST_CONFIG: { maximumRequestAttempts: 4, timeoutToNextRequest: 2000 },
  POPULATION_MAPPING_SURVEY_RESULT_REQUEST_CONFIG: { maximumRequestAttempts: 4, timeoutToNextRequest: 2000 },
  OMVI_RESULT_REQUEST_CONFIG: MOCK_OMVI_REQUEST_CONFIG,
  OMVI_ANALYTIC_DATA: MockOmviAnalyticData,
  SURVEYS_V2: SurveyList,
  TRIAGE_PREFERENCE_CONTEXT_FLOW: MockConfigPreferenceWithContextFlow,
  TRIAGE_ONBOARD_PREFERENCE_TEST_AB: TriagePreferenceABKeys.variants.control,
  POST_ONBOARDING_USER_RATING: defaultTestimonials,
};
