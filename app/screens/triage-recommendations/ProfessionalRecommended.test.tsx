import { screen } from '@testing-library/react-native';
import { NavigationService } from 'app/navigation/NavigationService';
import { TriageRecommendationsRoutes } from 'app/navigation/routes/triage-recommendations';
import { SubscriptionActionCreators } from 'app/store/account/SubscriptionActionCreators';
import { aSubscription } from 'testing/aSubscription';
import { fakeHttp } from 'testing/fakeHttp';
import { quietLogger } from 'testing/quietLogger';
import { perform, press, renderNavigation } from 'testing/renderNavigation';
import { signInForRequests } from 'testing/signInForRequests';
import { tracked } from 'testing/tracked';

const SEARCH = '/search/professionals';
const EVERY_GENDER = '["F","TF","M","TM","NB","FG","O"]';

function found(...names: string[]) {
  const professionals = names.map((name) => ({ id: name, slug: name, displayName: name }));
  return { json: { professionals, total: names.length } };
}

const searches = () =>
  fakeHttp.requests('GET', SEARCH).map(({ url }) => {
    const query = new URL(url).searchParams;
    return [query.get('complaints'), query.get('genders')];
  });

async function open(contextVariables: Record<string, unknown> = { 'steppedCare.motivation': 'sleep' }) {
  await renderNavigation(await signInForRequests());
  await perform(() =>
    NavigationService.navigate(TriageRecommendationsRoutes.Professional, { contextVariables, from: 'pellix' }),
  );
}

async function chooseGender(name: string) {
  await press(/gênero/i);
  await press(name, 'radio');
}

beforeEach(() => {
  jest.useFakeTimers();
  quietLogger();
});

test('a search that finds nobody runs again without the motivation, which later searches leave out too', async () => {
  fakeHttp.on('GET', SEARCH, found());
  fakeHttp.once('GET', SEARCH, found('Helena'));
  await open();
  await chooseGender('Homens');
  await chooseGender('Todos os gêneros');
  expect(searches()).toEqual([
    ['["sleep"]', EVERY_GENDER],
    ['["sleep"]', '["M"]'],
    ['[]', '["M"]'],
    ['[]', EVERY_GENDER],
  ]);
  expect(screen.getByText('Ninguém com esse perfil por agora')).toBeOnTheScreen();
  expect(tracked('at_reco_result_search')).toHaveLength(1);
});

test('nobody is recommended to somebody whose care team chooses for them', async () => {
  fakeHttp.on('GET', SEARCH, found('Helena'));
  const user = await signInForRequests();
  const { store } = await renderNavigation(user);
  const plans = [aSubscription({}, { coordinatedCareType: 'master' })];
  await perform(() => store.dispatch(SubscriptionActionCreators.generic.list.success(plans, [])));
  await perform(() => NavigationService.navigate(TriageRecommendationsRoutes.Professional));
  expect(screen.queryByText('Helena')).toBeNull();
  expect(screen.getByText(/ainda não inclui sessões/)).toBeOnTheScreen();
});

test('a slow earlier search neither replaces the newer one nor starts a fall-back', async () => {
  const answerFirst = fakeHttp.hold('GET', SEARCH);
  fakeHttp.on('GET', SEARCH, found('Helena'));
  await open();
  await chooseGender('Mulheres');
  await perform(() => answerFirst(found()));
  expect(screen.getByText('Helena')).toBeOnTheScreen();
  expect(searches()).toHaveLength(2);
});

test('a failed search is tried again as it was, also without a motivation', async () => {
  fakeHttp.once('GET', SEARCH, { status: 500 });
  fakeHttp.on('GET', SEARCH, found('Helena'));
  await open({ steppedCare: { motivation: 'sleep' } });
  await press(/Tentar/);
  expect(searches().map(([complaints]) => complaints)).toEqual(['[null]', '[null]']);
  expect(screen.getByText('Helena')).toBeOnTheScreen();
  expect(tracked('at_triage_form_preference')).toMatchObject([{ interaction: 'finished', from: 'pellix' }]);
});
