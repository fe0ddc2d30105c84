import type { TranslationKey } from 'app/config/translations/TranslationKey';
import type { SurveyConfig } from './SurveyConfig';

const user = { user_id: 'account.session.data.userId' };
const profileAndPlans = {
  user_id: 'account.session.profile.id',
  plan_id: 'account.corporateSubscriptions.data[].planId|join:,',
};

function survey(key: TranslationKey, url: string, storeParameters?: Record<string, string>): SurveyConfig {
  return { type: 'typeform', title: { type: 'TRANSLATION_KEY', key }, url, storeParameters };
}

/** The built-in surveys, with their forms under this address. */
export function createSurveyList(forms: string): Record<string, SurveyConfig> {
  const triage = survey('TRIAGE.FORM.SURVEY.WEBVIEW_NAV_BAR', `${forms}/triage`, user);

  return {
    'wellbeing-index': survey('SURVEYS.TITLES.WELLBEING_INDEX', `${forms}/wellbeing-index`, profileAndPlans),
    'journey-rate-dimension': survey('MY_JOURNEY.RATE_DIMESION.NAV_TITLE', `${forms}/journey-rate-dimension`, {
      ...user,
      journey_id: 'journeys.journey.id',
    }),
    'triage-form': triage,
    'guided-journey-triage-survey': triage,
    'population-mapping-triage-survey': survey(
      'POPULATION_MAPPING.SURVEY.NAV_TITLE',
      `${forms}/population-mapping`,
      user,
    ),
    'recurring-schedule-form': survey(
      'DASHBOARD.WIDGETS.RECURRING_SCHEDULE.SURVEY.NAV_TITLE',
      `${forms}/recurring-schedule`,
      user,
    ),
    'feedback-form': survey(
      'DASHBOARD.WIDGETS.FEEDBACK_BANNER.SURVEY.NAV_TITLE',
      `${forms}/feedback?utm_source=exp&utm_medium=app&utm_campaign=tcor1043&utm_term=pesquisa&utm_content=quizzes`,
      user,
    ),
    // The journey action that opens this one brings the address.
    'journey-evaluations': survey('COORDINATED_CARE_JOURNEY.EVALUATION_TITLE_WEBVIEW', ''),
    'nr1-form': survey('NR1.FORM.TITLE', `${forms}/nr1`, profileAndPlans),
  };
}
