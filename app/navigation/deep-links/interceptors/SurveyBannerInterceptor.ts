import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { DashboardSurveyBannerAT } from 'app/analytics/trackers/DashboardSurveyBannerAT';
import type { DeeplinkInterceptor } from './DeeplinkInterceptor';
import { paramsOfLink } from './paramsOfLink';

const SURVEY = /survey\/([\w-]+)/i;
const TRACKED_FORMS = new Map<string, string>([
  ['recurring-schedule-form', FROM_TYPE.TypeformSurveyScreening],
  ['feedback-form', FROM_TYPE.TypeformFeedbackSurvey],
]);

/** The surveys behind the home's banners report when they load and end. */
export const SurveyBannerInterceptor: DeeplinkInterceptor = {
  onDeepLink(context) {
    const { mappedUrl, route } = context;
    const surveyId = mappedUrl.match(SURVEY)?.[1];
    if (!route || !surveyId) return route;

    const params = paramsOfLink(context);
    const form = TRACKED_FORMS.get(surveyId);
    if (!form) return { ...route, params };

    const surveyExtraConfig = {
      onLoad: () => DashboardSurveyBannerAT.load({ form }),
      onFinish: () => DashboardSurveyBannerAT.finish({ form }),
      blockAutoGoBack: true,
    };
    return { ...route, params: { ...params, surveyExtraConfig } };
  },
};
