import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { PostOnboardingService } from './PostOnboardingService';

test('a choice that cannot be read or sent is not offered', async () => {
  const sleep = { id: 1, key: 'SLEEP', title: 'Dormir melhor', description: null };
  const data = [null, { ...sleep, key: null }, { ...sleep, title: null }, sleep];
  jest.spyOn(VelmoriApiAdapter, 'get').mockResolvedValue({ data });
  expect(await PostOnboardingService.loadGoals()).toEqual([sleep]);
});
