import { fireEvent, screen } from '@testing-library/react-native';
import { DeepLinkService } from 'app/navigation/deep-links/DeepLinkService';
import { NavigationService } from 'app/navigation/NavigationService';
import type { JourneyCardWidget, JourneyRedirectData } from 'app/services/journeys/JourneyCard';
import { quietLogger } from 'testing/quietLogger';
import { renderWithApp } from 'testing/renderWithApp';
import { settle } from 'testing/settle';
import { tracked } from 'testing/tracked';
import { JourneysCardAdapter } from './JourneysCardAdapter';
import { JourneyTabScreenBase } from './JourneyTabScreenBase';

const JOURNEY = { journeyId: '301', title: 'Jornada' };
const LINK = 'velmori://chat';
const START = ['GUIDED_JOURNEY_START', JOURNEY];
const SEARCH = 'velmori://main/search-professionals?subscriptionId=';

let opened: unknown[];

const tabWith = (bodies: object[]) => (
  <JourneyTabScreenBase
    tab="a"
    sections={[{ cards: bodies.map((body) => ({ body: { type: 'widget', ...body } })) }]}
    jumpTo={(tab) => opened.push(tab)}
    {...JOURNEY}
  />
);

const content = (fields: object): { widget: JourneyCardWidget } => ({
  widget: { type: 'CONTENT', data: { id: 5, title: 'Respire', type: 'audio', modelName: 'media', ...fields } },
});

async function press(name: string | RegExp) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
}

beforeEach(() => {
  jest.useFakeTimers();
  quietLogger();
  opened = [];
  jest.spyOn(DeepLinkService, 'openDeepLink').mockImplementation(async (link) => Boolean(opened.push(link)));
  jest.spyOn(NavigationService, 'navigate').mockImplementation((route, params) => void opened.push([route, params]));
});

afterEach(() => jest.restoreAllMocks());

test.each<[JourneyRedirectData, unknown[], unknown[], number]>([
  [{ action: 'book_session', deeplink: LINK }, [LINK], [LINK], 1],
  [{ action: 'tab_redirect', tab: 'b', deeplink: LINK }, [LINK], [LINK], 0],
  [{ action: 'book_session' }, [SEARCH], [SEARCH], 1],
  [{ action: 'start_journey' }, [START], [START], 0],
  [{ action: 'tab_redirect', tab: 'b' }, [], ['b'], 1],
  [{ action: 'tab_redirect' }, [], [], 0],
  [{ action: 'enter_session' }, [], [], 0],
  [
    { action: 'open_webview', redirectUrl: 'https://a.b' },
    [],
    [['EMBEDDED_PAGE', { title: 'Receita', url: 'https://a.b' }]],
    0,
  ],
  [{ action: 'dance' }, [], [], 0],
])('a card that asks for %j', async (redirectData, fromList, fromTab, events) => {
  const body = { type: 'text', text: 'Texto', buttonText: 'Ir', redirectData };
  await renderWithApp(<JourneysCardAdapter {...JOURNEY} body={body} />);
  await press('Ir');
  expect(opened.splice(0)).toEqual(fromList);
  expect(tracked('at_journey_care_widget')).toHaveLength(0);

  screen.rerender(tabWith([body]));
  await press('Ir');
  expect(opened).toEqual(fromTab);
  expect(tracked('at_journey_care_widget')).toHaveLength(events);
});

test('a record with a missing, unknown or unreadable part is left out, and the others stay', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const bare = ['ACTION', 'APPOINTMENT', 'CONTENT', 'HEADER', 'PRESCRIPTION', 'HOLOGRAM'];
  await renderWithApp(
    tabWith([
      ...bare.map((type) => ({ widget: { type, title: type, data: null, meta: null } })),
      { widget: null },
      { type: 'poem' },
      { widget: { type: 'HEADER', title: { pt: 'no text' } } },
      { widget: { type: 'HISTORY' } },
    ]),
  );
  expect(bare.filter((title) => screen.queryByText(title))).toEqual([
    'ACTION',
    'APPOINTMENT',
    'HEADER',
    'PRESCRIPTION',
  ]);
  expect(screen.getByText('Nada por aqui ainda')).toBeOnTheScreen();
});

const played = (id: number, maxPercentage: number) => ({ id, completion: { maxPercentage } });

test.each([
  ['parts are done from 91 %', { type: 'journey', contents: [played(1, 90), played(2, 91)] }, 'Você concluiu 1 de 2'],
  ['finished, with a rating to give', { ...played(5, 100), survey: { journeyId: '301' } }, 'Avaliar conteúdo'],
  ['finished and rated', { ...played(5, 100), survey: { journeyId: '301', answered: true } }, 'Você concluiu 1 de 1'],
  ['locked, even when finished', { ...played(5, 100), isBlocked: true }, 'Abre na próxima semana'],
  ['named after a facet', { title: 'burnout' }, 'Exaustão'],
])('a content: %s', async (_case, fields, text) => {
  await renderWithApp(tabWith([content(fields)]));
  expect(screen.getByText(text)).toBeOnTheScreen();
});

test('a content that the library lacks is stored before it opens, and a locked one does not open', async () => {
  const { store } = await renderWithApp(
    tabWith([content({ id: 6, title: 'Depois', isBlocked: true }), content({ finished: false })]),
  );
  await press('Depois');
  await press('Respire');
  expect(opened).toEqual([['content-landing', { contentId: 5, from: 'my_journey_care' }]]);
  expect(store.getState().library.entities.content).toEqual({
    5: { id: 5, title: 'Respire', type: 'audio', modelName: 'media' },
  });
});
