import { act, fireEvent, screen } from '@testing-library/react-native';
import { useActionAlert } from 'app/components/alerts/useActionAlert';
import { DeepLinkService } from 'app/navigation/deep-links/DeepLinkService';
import { NavigationService } from 'app/navigation/NavigationService';
import { CONTENT_LANDING } from 'app/navigation/routes/content';
import type { DashboardWidget } from 'app/services/dashboard/DashboardLayout';
import type { DashboardWidgetsGroupContext } from 'app/services/dashboard/DashboardWidgetsGroupContext';
import { ProfileActionCreators } from 'app/store/account/accountActionCreators';
import { createAppStore } from 'app/store/createAppStore';
import { LibraryActionCreators } from 'app/store/library/LibraryActionCreators';
import type { RootState } from 'app/store/RootState';
import { Button, FlatList } from 'react-native';
import { aContent } from 'testing/aContent';
import { aSubscription } from 'testing/aSubscription';
import { fakeHttp } from 'testing/fakeHttp';
import { quietLogger } from 'testing/quietLogger';
import { renderWithApp } from 'testing/renderWithApp';
import { settle } from 'testing/settle';
import { signInForRequests } from 'testing/signInForRequests';
import { tracked } from 'testing/tracked';
import { DASHBOARD_WIDGETS } from './DASHBOARD_WIDGETS';
import { WidgetItem } from './WidgetItem';

let mockRemote: Record<string, unknown> = {};
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('app/config/remote-config/useRemoteConfigFetchReady', () => ({ useRemoteConfigFetchReady: () => true }));
jest.mock('app/config/remote-config/useConfigValue', () => {
  const { useConfigValue } = jest.requireActual('app/config/remote-config/useConfigValue');
  return {
    useConfigValue: (key: string) => [mockRemote[key], useConfigValue(key)].find((value) => value !== undefined),
  };
});

type Fields = Omit<DashboardWidget, 'id'> & { context?: DashboardWidgetsGroupContext };

const item = (fields: Fields) => <WidgetItem id={1} index={2} totalWidgets={5} context="BODY" {...fields} />;
const LINKED = { slug: 'slug', action: 'velmori://to' };
const PLACE = { position: '2', total: '5' };

async function show(fields: Fields, state?: Partial<RootState>) {
  const app = await renderWithApp(item(fields), { state });
  await settle();
  return app;
}

async function press(name?: string | RegExp, role = 'button') {
  fireEvent.press(screen.getByRole(role, { name }));
  await settle(1000);
}

function openedLink() {
  const [address, query] = jest.mocked(DeepLinkService.openDeepLink).mock.lastCall?.[0].split('?') ?? [];
  return { address, ...Object.fromEntries(new URLSearchParams(query)) };
}

function Opener() {
  const { show: showAlert } = useActionAlert();
  return <Button title="Abrir" onPress={() => showAlert({ title: 'Novos termos' })} />;
}

let log: ReturnType<typeof quietLogger>;

beforeEach(async () => {
  jest.useFakeTimers();
  mockRemote = {};
  log = quietLogger();
  jest.spyOn(DeepLinkService, 'openDeepLink').mockResolvedValue(true);
  await signInForRequests();
});

afterEach(() => jest.restoreAllMocks());

test.each(Object.keys(DASHBOARD_WIDGETS))('%s does not break on a record that holds nothing', async (type) => {
  await show({ type, data: {}, meta: {} });
  screen.rerender(item({ type }));
  await settle();
  const nulls = { title: null, description: null, slug: null, action: null, data: null, meta: null };
  screen.rerender(item({ ...(nulls as object), type }));
  await settle();
  expect(log.error).not.toHaveBeenCalledWith(expect.anything(), { scope: 'WidgetErrorBoundary', kind: type });
});

const CARD = { address: 'velmori://to', ...PLACE, from: 'home_dashboard_card' };
const BY_SLUG = { ...CARD, widget: 'slug' };

test.each<[string, Partial<Fields>, Record<string, unknown>, object]>([
  ['CONTINUITY_PLAN', { meta: { widgetAlias: 'alias' } }, {}, { ...CARD, widget: 'alias' }],
  ['FEEDBACK_BANNER', {}, {}, BY_SLUG],
  ['ILLUSTRATION_CARD', {}, {}, CARD],
  ['GUIDED_JOURNEY', {}, {}, { address: 'velmori://to' }],
  ['SHORTCUT', {}, {}, { ...CARD, from: 'home_carousel_card' }],
  ['SHORTCUT', { context: 'HEADER' }, {}, { ...CARD, from: 'home_hotkey_card' }],
  ['ORLIN', {}, {}, BY_SLUG],
  ['ORLIN', {}, { ORLIN_WIDGET_INTENT_TEST_AB: 'RecMed' }, { ...BY_SLUG, intent: 'RecMed' }],
  ['ONLINE_SESSION', {}, {}, { ...BY_SLUG, from: 'home_online_card' }],
  [
    'ONLINE_SESSION',
    {},
    { ONLINE_SESSION_WIDGET_TEST_AB: 'orlin' },
    { ...BY_SLUG, address: 'velmori://orlin/', intent: 'isonline', from: 'home_online_card' },
  ],
  [
    'POPULATION_MAPPING',
    { action: undefined },
    {},
    { ...BY_SLUG, address: 'velmori://population-mapping/checkup', from: 'home_population_mapping_card' },
  ],
  ['NR1', { data: { invite: { company: { name: 'Ipê & Cia' } } } }, {}, { ...BY_SLUG, companyName: 'Ipê & Cia' }],
  [
    'SESSION_INVITE',
    { data: { count: 3, invite: { id: 8, professionalId: 4 } } },
    {},
    { ...CARD, count: '3', inviteId: '8', professionalId: '4' },
  ],
  [
    'ACTIVATE_RECURRENCE',
    { data: { appointment: { id: 8, day: '2030-03-11T01:00:00Z' } } },
    {},
    { ...CARD, id: '8', appointmentId: '8', day: 'domingo, 10 de março de 2030 às 22:00' },
  ],
])('%s with %j and the settings %j opens its link', async (type, fields, remote, expected) => {
  mockRemote = remote;
  await show({ type, ...LINKED, ...fields });
  await press();
  expect(openedLink()).toEqual(expected);
});

test.each([
  ['an active company plan', 'matchmaking', aSubscription(), 'velmori://matchmaking'],
  ['an active company plan, in the control group', 'search', aSubscription(), 'velmori://to'],
  ['coordinated care', 'matchmaking', aSubscription({}, { coordinatedCareType: 'master' }), 'velmori://to'],
  ['a plan still to activate', 'matchmaking', aSubscription({ status: 'incomplete' }), 'velmori://to'],
])('the card without a session: %s, with the variant "%s"', async (_case, variant, plan, address) => {
  mockRemote = { APPOINTMENT_WIDGET_TEST_AB: variant };
  const { account } = createAppStore().store.getState();
  const corporateSubscriptions = { ...account.corporateSubscriptions, data: [plan] };
  await show({ type: 'APPOINTMENT', ...LINKED }, { account: { ...account, corporateSubscriptions } });
  await press();
  expect(openedLink()).toMatchObject({ address, completed: 'false' });
});

test.each([
  ['the next session shows at once', { appointment: { id: 7, startsAt: '2099-01-01' } }, 1],
  ['the invitation to a first session waits', {}, 0],
])('while the plans load, %s', async (_case, data, cards) => {
  const { account } = createAppStore().store.getState();
  const corporateSubscriptions = { ...account.corporateSubscriptions, isLoading: true };
  await show({ type: 'APPOINTMENT', ...LINKED, data }, { account: { ...account, corporateSubscriptions } });
  expect(screen.queryAllByRole('button')).toHaveLength(cards);
});

test.each([
  ['a drawing', 'https://cdn.test/a.svg', true, 1],
  ['a photo', 'https://cdn.test/a.png', true, 0],
  ['its switch off', 'https://cdn.test/a.svg', false, 0],
])('the general banner with %s is counted whether drawn or not', async (_case, imageUrl, isEnabled, banners) => {
  mockRemote = { GENERAL_BANNER_WIDGET_ENABLED: isEnabled };
  await show({ type: 'GENERAL_BANNER', meta: { imageUrl } });
  expect(screen.queryAllByRole('button')).toHaveLength(banners);
  expect(tracked('at_home_dashboard_card')).toHaveLength(1);
});

test('an invitation greets without a name until the profile has come', async () => {
  const { store } = await show({ type: 'SESSION_INVITE', data: { count: 1, invite: { id: 8 } } });
  expect(screen.getByText('Olá!')).toBeOnTheScreen();
  const profile = { id: 1, profileId: 1, email: 'ana@exemplo.com.br', displayName: 'Ana' };
  await act(async () => store.dispatch(ProfileActionCreators.getAccountData(profile)));
  expect(screen.getByText('Olá, Ana!')).toBeOnTheScreen();
});

test('a referral that names nobody still opens its sheet', async () => {
  const data = { professionalName: null, who: 'Helena' };
  await show({ type: 'PICTURE_CARD', ...LINKED, slug: 'medical-referral', title: 'De {{who}}', data });
  await press('De Helena');
  expect(screen.getByTestId('cross-utilization-modal-middle')).toBeOnTheScreen();
  expect(DeepLinkService.openDeepLink).not.toHaveBeenCalled();
});

test('the cards of a row are numbered among the contents that the library holds, in events and links', async () => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
  const { store } = await show({ type: 'CONTENT', meta: { widgetAlias: 'row' }, data: { contentIds: [1, 99, 2] } });
  await act(async () => store.dispatch(LibraryActionCreators.putContentOnStore([aContent(), aContent({ id: 2 })])));

  const row = screen.UNSAFE_getByType(FlatList);
  fireEvent(row, 'viewableItemsChanged', { viewableItems: [{ index: 1, item: row.props.data[1] }] });
  await press('Conteúdo 2');

  const place = { contentId: 2, widget: 'row', position: 1, total: 2 };
  expect(tracked('at_home_content_audio')).toMatchObject([place]);
  expect(navigate).toHaveBeenCalledWith(CONTENT_LANDING, { ...place, from: 'home_content_card' }, false);
});

describe('activities', () => {
  const ACTIVITIES = { type: 'ACTION_PLANS_ACTIVITIES', data: { activities: [{ id: 7, title: 'Caminhar' }] } };
  const box = () => screen.getByRole('checkbox', { includeHiddenElements: true });
  const sheetEvents = () =>
    tracked('at_actionPlan_activity_modal').map((event) => Reflect.get(Object(event), 'interaction'));

  test('a box is ticked at once, a double press sends one request, and closing the praise undoes nothing', async () => {
    const answer = fakeHttp.hold('PATCH', '/professional-tasks/7');
    await show(ACTIVITIES);
    await press(undefined, 'checkbox');
    const confirm = screen.getByRole('button', { name: 'Concluir atividade' });
    act(() => {
      fireEvent.press(confirm);
      fireEvent.press(confirm);
    });
    await settle();
    expect(box()).toBeChecked();

    answer({ json: { affected: 1 } });
    await settle(1000);
    await press('Voltar ao início');

    expect(fakeHttp.requests('PATCH')).toMatchObject([{ json: { isCompleted: true } }]);
    expect(sheetEvents()).toEqual(['view', 'Conclude']);
  });

  test('when the server changes nothing, the box is cleared, can be ticked again, and the home loads', async () => {
    fakeHttp.on('PATCH', '/professional-tasks/7', { json: { affected: 0 } });
    await show(ACTIVITIES);
    await press(undefined, 'checkbox');
    await press('Concluir atividade');
    expect(box()).not.toBeChecked();
    expect(fakeHttp.requests('GET', '/dashboard')).toHaveLength(1);

    await press('Ainda não');
    await press(undefined, 'checkbox');

    expect(screen.getByRole('button', { name: 'Concluir atividade' })).toBeEnabled();
    expect(sheetEvents()).toEqual(['view', 'cancel', 'view']);
  });

  test('an activity shows the start of its text, and all of it while it is open', async () => {
    const activity = { id: 7, title: 'Caminhar', orientation: 'Sem o celular.' };
    await show({ type: 'ACTION_PLANS_ACTIVITIES', data: { activities: [activity] } });
    const lines = () => screen.getByText('Sem o celular.').props.numberOfLines;
    expect(lines()).toBe(3);
    await press('Detalhes: Caminhar');
    expect(lines()).toBeUndefined();
    await press('Detalhes: Caminhar');
    expect(lines()).toBe(3);
  });

  test('activities that arrive do not close an alert of another feature', async () => {
    await renderWithApp(<Opener />);
    await press(/abrir/i);
    screen.rerender(item(ACTIVITIES));
    await settle(1000);
    expect(screen.getByText('Novos termos')).toBeOnTheScreen();
  });
});
