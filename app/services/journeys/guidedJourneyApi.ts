import { Environment } from 'app/config/environment/Environment';
import type { Identifier } from 'app/services/Identifier';
import type { Professional } from 'app/services/professionals/Professional';
import { userHeaders } from 'app/services/session/userHeaders';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { toQueryString } from 'app/utils/toQueryString';

interface GuidedJourneySurveyResult {
  /** False while there is no result yet. */
  found: boolean;
  /** The screening's topic, such as "ANXIETY". */
  result?: string;
}

export interface JourneyFeaturesDescription {
  description: string;
  features: { icon: string; text: string; boldText?: string; textStyle?: unknown }[];
}

const RECOMMENDED_PROFESSIONALS = 3;

const screenings = (path = '') => `${Environment.SERVICES_API}/journeys/screenings${path}`;

/** An empty reply gives nothing. */
const get = async <Reply>(path: string) =>
  VelmoriApiAdapter.get<Reply | undefined>({ path, headers: await userHeaders() });

export const guidedJourneyApi = {
  getGuidedJourneySurveyResult: () => get<GuidedJourneySurveyResult>(screenings()),

  getGuidedJourneyCanAnswerSurvey: () => get<{ canAnswer?: boolean }>(screenings('/can-answer')),

  async startGuidedJourney(journeyId: Identifier): Promise<void> {
    const path = screenings(`/${encodeURIComponent(journeyId)}/start`);
    await VelmoriApiAdapter.patchWithNoResponseContent({ path, data: {}, headers: await userHeaders() });
  },

  getJourneysFeaturesDescription: (journeyId: Identifier) =>
    get<JourneyFeaturesDescription>(screenings(`/${encodeURIComponent(journeyId)}/features/description`)),

  getRecommendedProfessionals(subscriptionId: Identifier) {
    const query = toQueryString({ country: 'br', limit: RECOMMENDED_PROFESSIONALS, subscriptionId, sort: 'score' });
    return get<{ professionals: Professional[] }>(`${Environment.APP_URL_API}/search/professionals?${query}`);
  },
};
