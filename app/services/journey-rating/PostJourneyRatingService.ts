import { Environment } from 'app/config/environment/Environment';
import { ApiService } from 'app/services/ApiService';
import { userHeaders } from 'app/services/session/userHeaders';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import type { JourneyRatingExistence } from './JourneyRating';
import type { JourneyRatingRequest } from './normalizeJourneyRatingData';

const api = new ApiService(Environment.SERVICES_API);

const pathOf = (...segments: string[]) => api.getPath(['surveys', 'v1', 'journey-rating', ...segments]);

async function patch(path: string, data?: object): Promise<void> {
  await VelmoriApiAdapter.patch({ path, data: { ...data, source: 'mobile-app' }, headers: await userHeaders() });
}

export const PostJourneyRatingService = {
  async checkExistsJourneyRating(journeyId: string): Promise<JourneyRatingExistence> {
    const reply = await VelmoriApiAdapter.get<JourneyRatingExistence | undefined>({
      path: pathOf(journeyId),
      headers: await userHeaders(),
    });
    if (!reply) throw new Error('The reply does not say whether the journey was rated');
    return reply;
  },

  sendJourneyRating: (body: JourneyRatingRequest) => patch(pathOf(body.journeyId), body),

  completeJourneySurvey: (journeyId: string) => patch(pathOf('register', journeyId)),
};
