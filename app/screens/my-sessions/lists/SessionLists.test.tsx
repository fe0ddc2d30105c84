import { act, screen } from '@testing-library/react-native';
import { NavigationService } from 'app/navigation/NavigationService';
import { ProfileRoutes } from 'app/navigation/routes/profile';
import { anAppointment } from 'testing/anAppointment';
import { fakeHttp } from 'testing/fakeHttp';
import { quietLogger } from 'testing/quietLogger';
import { perform, renderNavigation } from 'testing/renderNavigation';
import { settle } from 'testing/settle';
import { signInForRequests } from 'testing/signInForRequests';

const LONGEST_WAIT_MS = 2000;

test.each([
  ['a button that comes in time finds the list still covered', 500, true],
  ['a slow answer holds nobody up, and then moves nothing', LONGEST_WAIT_MS, false],
])('the questions before a first session: %s', async (_case, waitMs, isInvited) => {
  jest.useFakeTimers();
  quietLogger();
  fakeHttp.on('GET', '/appointments/', { json: { items: [anAppointment()], total: 1 } });
  const answer = fakeHttp.hold('GET', '/1/can-answer');
  await renderNavigation(await signInForRequests());
  await act(async () => NavigationService.navigateNested(ProfileRoutes.ProfileModule, ProfileRoutes.Sessions));
  await settle(waitMs);

  expect(screen.queryAllByTestId('LoadingOverlay')).toHaveLength(isInvited ? 1 : 0);
  await perform(() => answer({ json: { canRegisterTriage: true } }));
  expect(screen.queryAllByTestId('LoadingOverlay')).toHaveLength(0);
  expect(screen.queryAllByText('Responder ao acolhimento inicial')).toHaveLength(isInvited ? 1 : 0);
});
