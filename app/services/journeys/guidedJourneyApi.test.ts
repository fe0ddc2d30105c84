import { Environment } from 'app/config/environment/Environment';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { guidedJourneyApi } from './guidedJourneyApi';

test.each([
  [
    `${Environment.SERVICES_API}/journeys/screenings/can-answer`,
    () => guidedJourneyApi.getGuidedJourneyCanAnswerSurvey(),
  ],
  [
    `${Environment.SERVICES_API}/journeys/screenings/a%2Fb/features/description`,
    () => guidedJourneyApi.getJourneysFeaturesDescription('a/b'),
  ],
  [
    `${Environment.APP_URL_API}/search/professionals?country=br&limit=3&subscriptionId=42&sort=score`,
    () => guidedJourneyApi.getRecommendedProfessionals(42),
  ],
])('asks for %s with the ID token', async (path, call) => {
  jest.spyOn(VelmoriApiAdapter, 'getToken').mockResolvedValue('Bearer id');
  const get = jest.spyOn(VelmoriApiAdapter, 'get').mockResolvedValue({});
  await call();
  expect(get).toHaveBeenLastCalledWith({ path, headers: { Authorization: 'Bearer id' } });
});
