import { act, screen } from '@testing-library/react-native';
import { rescheduleAppointment } from 'app/store/appointments/appointmentThunks';
import { dayjs } from 'app/utils/dates';
import { anAppointment } from 'testing/anAppointment';
import { fakeHttp } from 'testing/fakeHttp';
import { OnlyScreen } from 'testing/OnlyScreen';
import { quietLogger } from 'testing/quietLogger';
import { renderWithApp } from 'testing/renderWithApp';
import { signInForRequests } from 'testing/signInForRequests';
import { RescheduleScreen } from './RescheduleScreen';

quietLogger();

test('after a refused move the screen names the time to which the professional has moved the session', async () => {
  const listed = (day: string) => ({ json: { items: [anAppointment({ day })], total: 1 } });
  fakeHttp.once('GET', '/appointments/', listed('2099-03-12T18:00:00Z'));
  fakeHttp.on('GET', '/appointments/', listed('2099-03-13T18:00:00Z'));
  fakeHttp.on('POST', '/createReschedule', { status: 409 });
  const params = { appointment: anAppointment(), slug: 'helena' };
  const user = await signInForRequests();
  const { store } = await renderWithApp(<OnlyScreen component={RescheduleScreen} params={params} />, { user });
  await screen.findByText(/12 de março, 15:00/);

  await act(async () => void store.dispatch(rescheduleAppointment(dayjs(), 1)));
  expect(await screen.findByText(/13 de março, 15:00/)).toBeOnTheScreen();
});
