import { NavigationService } from 'app/navigation/NavigationService';
import { RESCHEDULE_SCREEN } from 'app/navigation/routes/booking';
import { ProfileRoutes } from 'app/navigation/routes/profile';
import { SOSRoutes } from 'app/navigation/routes/sos';
import { rescheduleAppointment } from 'app/store/appointments/appointmentThunks';
import { dayjs } from 'app/utils/dates';
import { toasts } from 'mobile-ui/corvel/toast/toasts';
import { anAppointment } from 'testing/anAppointment';
import { fakeHttp } from 'testing/fakeHttp';
import { quietLogger } from 'testing/quietLogger';
import { currentRoute, perform, renderNavigation } from 'testing/renderNavigation';
import { signInForRequests } from 'testing/signInForRequests';

test('a person in urgent care is told only afterwards that their session was moved', async () => {
  jest.useFakeTimers();
  quietLogger();
  const appointment = anAppointment();
  fakeHttp.on('GET', '/appointments/', { json: { items: [appointment], total: 1 } });
  const { store } = await renderNavigation(await signInForRequests());
  await perform(() => NavigationService.navigateNested(ProfileRoutes.ProfileModule, ProfileRoutes.Sessions));
  await perform(() => NavigationService.navigate(RESCHEDULE_SCREEN, { slug: 'helena', appointment }));
  const answer = fakeHttp.hold('POST', '/createReschedule');
  await perform(() => store.dispatch(rescheduleAppointment(dayjs(), appointment.id)));
  await perform(() => NavigationService.navigateNested(SOSRoutes.Main, SOSRoutes.Home));
  await perform(() => answer({ json: {} }));
  expect(currentRoute()).toMatchObject({ route: SOSRoutes.Home });
  expect(toasts.getInSight()).toEqual([]);

  await perform(() => NavigationService.goBack());
  expect(toasts.getInSight()).toMatchObject([{ title: 'Reagendamento efetuado com sucesso' }]);
  expect(currentRoute()).toMatchObject({ route: 'mySessions_next' });
});
