import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { NavigationService } from 'app/navigation/NavigationService';
import { DataSharingRoutes } from 'app/navigation/routes/account';
import { MAIN_SCREEN } from 'app/navigation/routes/main';
import { toasts } from 'mobile-ui/corvel/toast/toasts';
import { anAppointment } from 'testing/anAppointment';
import { createAccountStore } from 'testing/createAccountStore';
import { fakeHttp } from 'testing/fakeHttp';
import { fakePhone } from 'testing/fakePhone';
import { quietLogger } from 'testing/quietLogger';
import { renderNavigation } from 'testing/renderNavigation';
import { settle } from 'testing/settle';
import { sharingReminder } from './sharingReminder';
import { sessionToMention } from './sharingRules';
import { useDataSharingCard } from './useDataSharingCard';

const PATH = '/profile/sharedPermission/1';
const NAMES = ['Diário', 'Testes', 'Índice'];

const permissions = (hasPermission: boolean | null, ...kinds: boolean[]) => ({
  json: {
    hasPermission,
    sharedPermissions: kinds.map((isOn, id) => ({ permission: { id, name: NAMES[id] }, hasPermission: isOn })),
  },
});
const saved = () =>
  fakeHttp
    .requests('PUT', PATH)
    .map(({ body = '' }) => [...body.matchAll(/true|false/g)].map(([word]) => word === 'true'));

async function open(held: ReturnType<typeof permissions>, fromLink = {}) {
  fakeHttp.on('GET', PATH, held);
  fakeHttp.on('PUT', PATH, held);
  fakeHttp.on('GET', '/professionals/1', { json: { id: 1, slug: 'helena', displayName: 'Helena Martins' } });
  fakeHttp.on('GET', /doctorIds=1/, { json: { items: [], total: 0 } });
  await createAccountStore();
  await renderNavigation();
  await act(async () => NavigationService.navigate(MAIN_SCREEN));
  await act(async () => NavigationService.navigate(DataSharingRoutes.Settings, { professionalId: 1, ...fromLink }));
  await settle(500);
}

async function tick(name: string, waitMs: number) {
  fireEvent.press(screen.getByRole('checkbox', { name }));
  await settle(waitMs);
}

beforeEach(() => {
  jest.useFakeTimers();
  quietLogger();
});

test('changes go out together, two seconds after the last', async () => {
  await open(permissions(true, true, false, false));
  await tick('Diário', 1500);
  await tick('Testes', 1900);
  expect(saved()).toEqual([]);
  await settle(200);
  expect(saved()).toEqual([[false, true, false]]);
});

test('ticking one kind does not share others that the general permission was hiding', async () => {
  await open(permissions(false, true, true, false));
  await tick('Diário', 2100);
  expect(saved()).toEqual([[true, false, false]]);
});

test.each(['propsPermissions', 'propsProfessional', 'propsAppointment'])(
  'a text as %s is not taken for a record',
  async (name) => {
    await open(permissions(true, true), { [name]: 'x' });
    expect(screen.getByText('Helena Martins')).toBeOnTheScreen();
    expect(screen.queryByText(/sessão/i)).toBeNull();
    expect(screen.getByRole('checkbox', { name: 'Diário' })).toBeChecked();
  },
);

test('a kind without a name is not shown, and is withdrawn with the others', async () => {
  const held = permissions(true, true, true);
  held.json.sharedPermissions[1] = { permission: { id: 1, name: null as never }, hasPermission: true };
  await open(held);
  expect(screen.getAllByRole('checkbox')).toHaveLength(1);
  fireEvent(screen.getByTestId('DataSharing-GeneralPermission-generalPermissionToggle'), 'valueChange', false);
  await settle(2100);
  expect(saved()).toEqual([[false, false]]);
});

test('a withdrawal is saved at once, and once, when an iPhone shows its app switcher', async () => {
  await open(permissions(true, true));
  await tick('Diário', 100);
  await act(async () => fakePhone.setActivity('inactive'));
  await settle(100);
  expect(saved()).toEqual([[false]]);
  await settle(3000);
  expect(saved()).toHaveLength(1);
});

test('a save that fails after the system back is told in a toast', async () => {
  await open(permissions(true, true));
  fakeHttp.once('PUT', PATH, { status: 500 });
  await tick('Diário', 0);
  await act(async () => NavigationService.goBack());
  await settle(1000);
  await settle(1100);
  expect(toasts.getAll()).toMatchObject([{ status: 'danger' }]);
});

test("one professional's choices are not shown, or saved, as another's", async () => {
  await open(permissions(false, false));
  fakeHttp.on('GET', '/profile/sharedPermission/2', permissions(false, false));
  fakeHttp.on('GET', '/professionals/2', { json: { id: 2, slug: 'rafael', displayName: 'Rafael Lima' } });
  fakeHttp.on('GET', /doctorIds=2/, { json: { items: [], total: 0 } });
  await tick('Diário', 0);
  await act(async () => NavigationService.navigate(DataSharingRoutes.Settings, { professionalId: 2 }));
  await settle(500);
  expect(screen.getByRole('checkbox', { name: 'Diário' })).not.toBeChecked();
  await settle(2000);
  expect(saved()).toEqual([[true]]);
});

test.each([
  ['the last one held', ['01', '08', '15'], '08'],
  ['else the next', ['15', '22'], '15'],
])('the session to mention is %s', (_case, days, expected) => {
  const sessions = days.map((day) => anAppointment({ dayEnd: `2030-03-${day}T12:00:00Z` }));
  const request = anAppointment({ dayEnd: '2030-03-09T12:00:00Z', status: 'reschedule_request' });
  expect(sessionToMention([request, ...sessions], new Date('2030-03-10'))?.dayEnd).toContain(`-${expected}T`);
});

test('a decision that was put off is asked for again after seven days, one that was made never', async () => {
  jest.setSystemTime(new Date('2030-03-02T15:00:00Z'));
  expect(await sharingReminder.isDue()).toBe(true);
  await sharingReminder.putOff();
  jest.setSystemTime(new Date('2030-03-08T15:00:00Z'));
  expect(await sharingReminder.isDue()).toBe(false);
  jest.setSystemTime(new Date('2030-03-09T15:00:00Z'));
  expect(await sharingReminder.isDue()).toBe(true);
  await sharingReminder.end();
  expect(await sharingReminder.isDue()).toBe(false);
});

test('a card asks somebody undecided, and one press shares every kind', async () => {
  fakeHttp.on('GET', PATH, permissions(null, false, false));
  fakeHttp.on('PUT', PATH, permissions(true, true, true));
  await createAccountStore();
  const { result } = renderHook(() => useDataSharingCard(1), { wrapper: NavigationContainer });
  await settle(100);
  expect(await result.current.shouldShowModal()).toBe(true);

  await act(() => Promise.all([result.current.grantAccess(), result.current.grantAccess()]));
  expect(saved()).toEqual([[true, true]]);
  expect(result.current.shareInfoStatusLabel).toBe('Especialista pode ver seus registros');
  expect(await sharingReminder.isDue()).toBe(false);
});
