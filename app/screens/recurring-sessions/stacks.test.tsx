import { act, fireEvent, screen } from '@testing-library/react-native';
import { NavigationService } from 'app/navigation/NavigationService';
import { RecurrenceRoutes, RecurringSessionsRoutes } from 'app/navigation/routes/recurring-sessions';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { fakeHttp } from 'testing/fakeHttp';
import { fakeIdentity } from 'testing/fakeIdentity';
import { quietLogger } from 'testing/quietLogger';
import { renderNavigation, settle as step } from 'testing/renderNavigation';

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

jest.setTimeout(60_000);
beforeAll(() => VelmoriApiAdapter.restoreSession());
beforeEach(async () => {
  jest.useFakeTimers();
  quietLogger();
  fakeIdentity.signIn();
  fakeHttp.on('POST', '/profile/profile', { json: { token: 'profile' } });
  await renderNavigation({ userId: 'ana', email: 'ana@exemplo.com.br', displayName: 'Ana Lima' });
});

test('an offer that cannot be loaded says so, and comes at the next try', async () => {
  const appointment = { id: 7, date: '2030-03-12T18:00:00Z', professional: { id: 1, name: 'Helena Martins' } };
  fakeHttp.once('GET', '/validate-recurring', { status: 500 });
  fakeHttp.on('GET', '/validate-recurring', { json: { data: { appointment } } });
  await step(() => NavigationService.navigateNested(RecurrenceRoutes.Main, RecurrenceRoutes.Activation));
  expect(screen.queryByText('Nenhuma sessão para repetir agora')).toBeNull();

  await step(() => press(/^Tentar de novo$/i));
  expect(screen.getByText('Terça-feira às 15:00')).toBeOnTheScreen();
});

test('a slow list that is opened right after a creation does not say that there are no series', async () => {
  fakeHttp.hold('GET', /recurring-schedule/);
  await step(() => NavigationService.navigateNested(RecurrenceRoutes.Main, RecurrenceRoutes.Success));
  await act(async () => press('Ver minhas sessões'));
  await step(() => NavigationService.navigateNested(RecurringSessionsRoutes.Main, RecurringSessionsRoutes.Listing));
  await step();
  expect(screen.getByTestId('ListingScreen')).toBeOnTheScreen();
  expect(screen.queryByText('Você ainda não tem sessões recorrentes')).toBeNull();
});
