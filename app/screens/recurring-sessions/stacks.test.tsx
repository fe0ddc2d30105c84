import { act, fireEvent, screen } from '@testing-library/react-native';
import { NavigationService } from 'app/navigation/NavigationService';
import { RecurrenceRoutes, RecurringSessionsRoutes } from 'app/navigation/routes/recurring-sessions';
import { fakeHttp } from 'testing/fakeHttp';
import { quietLogger } from 'testing/quietLogger';
import { perform, press, renderNavigation } from 'testing/renderNavigation';
import { settle } from 'testing/settle';
import { signInForRequests } from 'testing/signInForRequests';

jest.setTimeout(60_000);
beforeEach(async () => {
  jest.useFakeTimers();
  quietLogger();
  await renderNavigation(await signInForRequests());
});

test('an offer that cannot be loaded says so, and comes at the next try', async () => {
  const appointment = { id: 7, date: '2030-03-12T18:00:00Z', professional: { id: 1, name: 'Helena Martins' } };
  fakeHttp.once('GET', '/validate-recurring', { status: 500 });
  fakeHttp.on('GET', '/validate-recurring', { json: { data: { appointment } } });
  await perform(() => NavigationService.navigateNested(RecurrenceRoutes.Main, RecurrenceRoutes.Activation));
  expect(screen.queryByText('Nenhuma sessão para repetir agora')).toBeNull();

  await press(/^Tentar de novo$/i);
  expect(screen.getByText('Terça-feira às 15:00')).toBeOnTheScreen();
});

test('a slow list that is opened right after a creation does not say that there are no series', async () => {
  fakeHttp.hold('GET', /recurring-schedule/);
  await perform(() => NavigationService.navigateNested(RecurrenceRoutes.Main, RecurrenceRoutes.Success));
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Ver minhas sessões' })));
  await perform(() => NavigationService.navigateNested(RecurringSessionsRoutes.Main, RecurringSessionsRoutes.Listing));
  await settle(2000);
  expect(screen.getByTestId('ListingScreen')).toBeOnTheScreen();
  expect(screen.queryByText('Você ainda não tem sessões recorrentes')).toBeNull();
});
