import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ScheduledAlert } from 'app/components/alerts/ScheduledAlert';
import { useAlertsScheduler } from 'app/components/alerts/useAlertsScheduler';
import { currentRoute } from 'app/navigation/currentRoute';
import type { DashboardLayout } from 'app/services/dashboard/DashboardLayout';
import { createAppStore } from 'app/store/createAppStore';
import { DashboardActionCreators as Dashboard } from 'app/store/dashboard/DashboardActionCreators';
import { quietLogger } from 'testing/quietLogger';
import { renderWithApp } from 'testing/renderWithApp';
import { settle } from 'testing/settle';
import { spokenTexts } from 'testing/spokenTexts';
import { tracked } from 'testing/tracked';
import { DynamicModals } from './DynamicModals';
import { widgetDataListSelector } from './modals/widgetDataListSelector';

const SITE = 'https://paginas.test';
const HOME = 'DASHBOARD_HOME';

const modal = (id: unknown, url = `${SITE}/aviso`) => ({
  id,
  layout: { size: 'full-screen' },
  content: { type: 'html', url, testID: id },
  trackers: { close: { name: 'news_close' }, like: { name: 'news_like' } },
});
const carrier = (...modals: unknown[]) => ({ id: 1, type: 'ORLIN', data: { modals } });
const layoutWith = (...modals: unknown[]): DashboardLayout => ({
  header: { widgets: [] },
  body: { widgets: [carrier(...modals)] },
});

const PROMPT: ScheduledAlert = {
  scheduleId: 'prompt',
  active: true,
  config: { title: 'Outro aviso' },
  conflict: { behavior: 'next-open' },
  conditions: [{ type: 'screens', screens: [HOME] }],
};

function Prompt() {
  useAlertsScheduler(PROMPT);
  return null;
}

const isOpen = () => screen.queryByTestId('news') !== null;
const part = (name: string) => screen.getByTestId(`news-${name}`, { includeHiddenElements: true });

/** The modal "news" and one of the app's own prompts both wait for the home. Then `route` comes to the front. */
async function start(route = HOME) {
  const { store } = await renderWithApp(
    <>
      <DynamicModals />
      <Prompt />
    </>,
  );
  async function dispatch(action: Parameters<typeof store.dispatch>[0]) {
    await act(async () => store.dispatch(action));
    await settle(500);
  }
  await dispatch(Dashboard.success(layoutWith(modal('news'))));
  await goTo(route);
  return dispatch;
}

async function goTo(route: string) {
  act(() => currentRoute.set(route));
  await settle(1000);
}

beforeEach(() => {
  jest.useFakeTimers();
  quietLogger();
});

test("the valid modals of a fetched layout are collected once, the body's before the header's", () => {
  const group = { id: 2, type: 'GROUP', widgets: [{ id: 3, type: 'GROUP', widgets: [carrier(modal('header'))] }] };
  const body = carrier(
    null,
    modal(7),
    modal('empty', ''),
    { ...modal('half'), layout: { size: 'half' } },
    modal('body'),
    modal('body'),
  );
  const layout = { header: { widgets: [group] }, body: { widgets: [body] } };
  const { store } = createAppStore({ dashboard: { layout, isLoading: false, isCachedVersion: true } });
  expect(widgetDataListSelector(store.getState())).toEqual([]);

  store.dispatch(Dashboard.success(layout));
  expect(widgetDataListSelector(store.getState()).map(({ id }) => id)).toEqual(['body', 'header']);
});

test('an open modal comes back after a reload. Once closed, it has sent one event and loads no more', async () => {
  const dispatch = await start();
  await dispatch(Dashboard.start());
  expect(screen.queryByText('Outro aviso')).toBeNull();
  await dispatch(Dashboard.success(layoutWith(modal('news'))));
  expect(isOpen()).toBe(true);

  fireEvent.press(part('close-button'));
  await dispatch(Dashboard.start());
  await dispatch(Dashboard.success(layoutWith(modal('news'))));

  expect(screen.queryByTestId('news-webview', { includeHiddenElements: true })).toBeNull();
  expect(tracked('news_close')).toHaveLength(1);
});

test('a phone says that a modal has opened, and an iPhone skips what lies beneath it', async () => {
  jest.clearAllMocks();
  await start();
  expect(spokenTexts()).toEqual(['Mensagem do Velmori']);
  expect(screen.getByTestId('news')).toHaveProp('accessibilityViewIsModal', true);
});

describe.each([
  ['open', HOME],
  ['waiting', 'ELSEWHERE'],
])('a modal that vanishes while %s', (_state, route) => {
  test.each([
    ['a layout without it', Dashboard.success(layoutWith())],
    ['a failed load', Dashboard.failure(new Error('down'))],
    ['a sign-out', Dashboard.logout()],
  ])('by %s holds up no other prompt', async (_case, action) => {
    const dispatch = await start(route);
    expect(screen.queryByText('Outro aviso')).toBeNull();
    await dispatch(action);
    await goTo(HOME);
    expect(screen.getByText('Outro aviso')).toBeOnTheScreen();
  });
});

test("a modal obeys only its own page's messages, and ignores those that are no record", async () => {
  await start();
  const post = (text: string, sender = SITE) => fireEvent(part('webview'), 'message', { text, sender });

  post('{"action":"close"}', 'https://outro.test');
  post('not json');
  post('null');
  post('{"action":"react","id":"like"}');
  await settle(500);

  expect(isOpen()).toBe(true);
  expect(tracked('news_like')).toHaveLength(1);
});

test('a page that hangs frees the close button after ten seconds', async () => {
  await start();
  expect(part('loading')).not.toHaveStyle({ pointerEvents: 'none' });
  await settle(10_000);
  expect(part('loading')).toHaveStyle({ pointerEvents: 'none' });
});
