import { act, fireEvent, screen } from '@testing-library/react-native';
import { NavigationService } from 'app/navigation/NavigationService';
import { MyJourneysRoutes } from 'app/navigation/routes/my-journeys';
import { SOSRoutes } from 'app/navigation/routes/sos';
import { DashboardThunks } from 'app/store/dashboard/DashboardThunks';
import { type FakeAnswer, fakeHttp } from 'testing/fakeHttp';
import { quietLogger } from 'testing/quietLogger';
import { currentRoute, renderNavigation } from 'testing/renderNavigation';
import { settle } from 'testing/settle';
import { signInForRequests } from 'testing/signInForRequests';
import { tracked } from 'testing/tracked';
import { normalizerJourneyFeaturesDescription } from './start/normalizerJourneyFeaturesDescription';

const RESULT = '/journeys/screenings';
const RETRY = 'Tentar de novo';
const topic = (result: string): FakeAnswer => ({ json: { found: true, result } });

async function open(route: string, params?: object) {
  await renderNavigation(await signInForRequests());
  await act(async () => NavigationService.navigateNested(MyJourneysRoutes.Root, route, params));
  await settle(100);
}

async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle(100);
}

beforeEach(() => {
  jest.useFakeTimers();
  quietLogger();
});

test('a reply that does not say if the screening is open can be asked for again; a closed one leads home', async () => {
  fakeHttp.on('GET', '/can-answer', { json: {} });
  await open(MyJourneysRoutes.Survey, { surveyId: 'guided-journey-triage-survey' });
  fakeHttp.on('GET', '/can-answer', { json: { canAnswer: false } });
  await press(RETRY);
  expect(currentRoute()).toMatchObject({ route: 'DASHBOARD_HOME' });
});

describe('the result', () => {
  test.each([false, true])('without a topic (found: %s) only the fourth answer is a failure', async (found) => {
    fakeHttp.on('GET', RESULT, { json: { found } });
    await open(MyJourneysRoutes.SurveyResult);
    await settle(2000);
    expect(screen.getByText(/estamos preparando/)).toBeOnTheScreen();
    for (let wait = 0; wait < 5; wait++) await settle(2000);
    expect(fakeHttp.requests('GET', RESULT)).toHaveLength(4);
    expect(tracked('at_care_result_screen')).toMatchObject([{ interaction: 'notFound' }]);
    expect(screen.getByRole('button', { name: 'Ligar para o CVV: 188' })).toBeOnTheScreen();

    fakeHttp.on('GET', RESULT, topic('ANXIETY'));
    await press(RETRY);
    expect(screen.getByText('Sinais de ansiedade')).toBeOnTheScreen();
  });

  test('after a failure the app asks again, and a late failure does not take the result away', async () => {
    fakeHttp.once('GET', RESULT, { status: 500 });
    const answerRetry = fakeHttp.hold('GET', RESULT);
    fakeHttp.on('GET', RESULT, topic('ANXIETY'));
    await open(MyJourneysRoutes.SurveyResult);
    await settle(2000);
    await press(RETRY);
    await settle(2000);
    answerRetry({ status: 500 });
    await settle(100);
    expect(screen.getByText('Sinais de ansiedade')).toBeOnTheScreen();
  });

  const [BUTTON, NEXT_STEP, CONTACT, HELP] = [
    'Ver minhas jornadas',
    'Próximo passo',
    'Dúvidas? Fale conosco',
    'CVV 188',
  ];

  test.each([
    ['LIFE_QUALITY', [BUTTON]],
    ['TRAUMA', [NEXT_STEP, CONTACT]],
    ['SUICIDE', [CONTACT, HELP]],
    ['PREGNANCY', [NEXT_STEP]],
    ['A_NEW_TOPIC', [NEXT_STEP, CONTACT, HELP]],
  ])('%s shows %s', async (result, blocks) => {
    fakeHttp.on('GET', RESULT, topic(result));
    await open(MyJourneysRoutes.SurveyResult);
    await settle(2000);
    expect([BUTTON, NEXT_STEP, CONTACT, HELP].filter((text) => screen.queryByText(text))).toEqual(blocks);
  });
});

test('a retry repeats what has failed: loading the features, or starting the journey', async () => {
  fakeHttp.once('GET', '/7/features/description', { json: { description: 'Sem lista' } });
  fakeHttp.on('GET', '/7/features/description', { json: { description: 'Um caminho', features: null } });
  await open(MyJourneysRoutes.StartGuidedJourney, { journeyId: 7, title: 'Cuidado' });
  await press(RETRY);
  await press('Ver como funciona');
  await settle(1100);
  fakeHttp.once('PATCH', '/7/start', { status: 409, json: { messageI18n: 'Esta jornada já começou.' } });
  await press('Começar minha jornada');
  expect(screen.getByText('Confira a conexão e tente de novo.')).toBeOnTheScreen();

  fakeHttp.on('PATCH', '/7/start', { json: {} });
  const loadHome = jest.spyOn(DashboardThunks, 'load');
  await press(RETRY);
  expect(loadHome).toHaveBeenCalledWith(true);
  expect(currentRoute()).toMatchObject({ route: 'journey_care', params: { journeyId: 7, title: 'Cuidado' } });
  expect(tracked('at_care_onboard_button')).toMatchObject([{ error: true }, { error: false }]);
});

test('a journey that starts while urgent care is open opens only after the return', async () => {
  fakeHttp.on('GET', '/7/features/description', { json: { description: 'Um caminho', features: [] } });
  const answer = fakeHttp.hold('PATCH', '/7/start');
  await open(MyJourneysRoutes.StartGuidedJourney, { journeyId: 7, title: 'Cuidado' });
  await press('Ver como funciona');
  await settle(1100);
  await press('Começar minha jornada');
  await act(async () => NavigationService.navigateNested(SOSRoutes.Main, SOSRoutes.Home));
  answer({ json: {} });
  await settle(100);
  expect(currentRoute().route).toBe(SOSRoutes.Home);

  await act(async () => NavigationService.goBack());
  await settle(100);
  expect(currentRoute().route).toBe('journey_care');
});

test.each([
  [
    { text: 'por perto', boldText: 'Equipe', icon: 'phone' },
    { text: '**Equipe** por perto', icon: 'phone' },
  ],
  [{ boldText: 'Equipe', icon: 'no-such-icon' }, { text: '**Equipe**' }],
  [{ text: '', boldText: '' }, { text: '' }],
])('the feature %j becomes %j', (feature, item) => {
  expect(normalizerJourneyFeaturesDescription(feature, true)).toEqual(item);
});
