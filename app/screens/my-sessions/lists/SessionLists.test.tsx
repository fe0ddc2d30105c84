import { act, screen } from '@testing-library/react-native';
import { NavigationService } from 'app/navigation/NavigationService';
import { ProfileRoutes } from 'app/navigation/routes/profile';
import { anAppointment } from 'testing/anAppointment';
import { fakeHttp } from 'testing/fakeHttp';
import { quietLogger } from 'testing/quietLogger';
import { perform, renderNavigation } from 'testing/renderNavigation';
import { settle } from 'testing/settle';
import { signInForRequests } from 'testing/signInForRequests';

test('the cards show before the button for the first questions, which the next visit shows at once', async () => {
  jest.useFakeTimers();
  quietLogger();
  fakeHttp.on('GET', '/appointments/', { json: { items: [anAppointment()], total: 1 } });
  const answer = fakeHttp.hold('GET', '/1/can-answer');
  await renderNavigation(await signInForRequests());
  const open = () => NavigationService.navigateNested(ProfileRoutes.ProfileModule, ProfileRoutes.Sessions);
  const buttons = () => screen.queryAllByText('Responder ao acolhimento inicial');

  await act(async () => open());
  await settle(500);
  expect(screen.queryByTestId('LoadingOverlay')).toBeNull();
  await settle(6000);
  expect(buttons()).toHaveLength(0);
  await perform(() => answer({ json: { canRegisterTriage: true } }));
  expect(buttons()).toHaveLength(1);

  await perform(() => NavigationService.goBack());
  expect(buttons()).toHaveLength(0);
  fakeHttp.hold('GET', '/1/can-answer');
  await perform(open);
  expect(buttons()).toHaveLength(1);
});
