import { fakeHttp } from 'testing/fakeHttp';
import { quietLogger } from 'testing/quietLogger';
import { signInForRequests } from 'testing/signInForRequests';
import { ProfessionalService } from './ProfessionalService';

beforeEach(async () => {
  quietLogger();
  await signInForRequests();
});

test('a professional sent without a name gets a general one, and keeps the slug that was asked for', async () => {
  fakeHttp.on('GET', /professionals\/(7|slug\/helena)/, { json: { id: 7, slug: null, displayName: null } });
  const lost = { id: 7, displayName: 'Profissional' };
  expect(await ProfessionalService.getById(7)).toEqual({ ...lost, slug: '' });
  expect(await ProfessionalService.getProfessionalBySlug({ slug: 'helena' })).toEqual({ ...lost, slug: 'helena' });
});

test('when the server sends null for the ratings, the list is empty and the total 0', async () => {
  fakeHttp.on('GET', '/professionals/ratings', { json: { ratings: null, total: null, buttonCta: 'Avaliar' } });
  expect(await ProfessionalService.getRatings({ professionalId: 7 })).toMatchObject({ ratings: [], total: 0 });
});
