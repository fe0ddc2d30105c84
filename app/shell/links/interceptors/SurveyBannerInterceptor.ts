import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { DashboardSurveyBannerAT } from 'app/analytics/trackers/DashboardSurveyBannerAT';
import { type SurveyExtraConfig, SurveysRoutes } from 'app/navigation/routes/surveys';
import type { DeeplinkInterceptor } from './DeeplinkInterceptor';
import { paramsOfLink } from './paramsOfLink';
import { surveyOfLink } from './surveyOfLink';

const TRACKED_FORMS = new Map<string, string>([
  ['recurring-schedule-form', FROM_TYPE.TypeformSurveyScreening],
  ['feedback-form', FROM_TYPE.TypeformFeedbackSurvey],
]);

/** A survey that a link opened stays when it ends: its last page may say where to find help. */
export const SurveyBannerInterceptor: DeeplinkInterceptor = {
  onDeepLink(context) {
    const { route } = context;
    const surveyId = surveyOfLink(context);
    if (!route || !surveyId) return route;

    const params = paramsOfLink(context);
    if (route.name !== SurveysRoutes.Main) return { ...route, params };
    return { ...route, params: { ...params, surveyExtraConfig: { blockAutoGoBack: true, ...trackersOf(surveyId) } } };
  },
};

/** The surveys behind the home's banners report when they load and end. */
function trackersOf(surveyId: string): SurveyExtraConfig | undefined {
  const form = TRACKED_FORMS.get(surveyId);
  if (!form) return undefined;
  return {
    onLoad: () => DashboardSurveyBannerAT.load({ form }),
    onFinish: () => DashboardSurveyBannerAT.finish({ form }),
  };
}
