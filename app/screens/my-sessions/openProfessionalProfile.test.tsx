import { screen } from '@testing-library/react-native';
import { NavigationService } from 'app/navigation/NavigationService';
import { RESCHEDULE_SCREEN } from 'app/navigation/routes/booking';
import { anAppointment } from 'testing/anAppointment';
import { fakeHttp } from 'testing/fakeHttp';
import { quietLogger } from 'testing/quietLogger';
import { currentRoute, perform, renderNavigation } from 'testing/renderNavigation';
import { settle } from 'testing/settle';
import { signInForRequests } from 'testing/signInForRequests';
import { openProfessionalProfile } from './openProfessionalProfile';

test('a session that lacks a slug still opens the profile of its professional, and can be moved', async () => {
  jest.useFakeTimers();
  quietLogger();
  fakeHttp.on('GET', '/main/subscriptions', { json: { corporate: [], subscriptions: [] } });
  fakeHttp.on('GET', '/professionals/1', { json: { id: 1, slug: 'helena', displayName: 'Helena Martins' } });
  fakeHttp.on('GET', '/professionals/2', { json: { id: 2, slug: 'rafael', displayName: 'Rafael Lima' } });
  await renderNavigation(await signInForRequests());
  await perform(() => openProfessionalProfile(anAppointment({ professionalId: 1 }), 'test'));
  await perform(() => openProfessionalProfile(anAppointment({ professionalId: 2 }), 'test'));
  await settle(2000);
  expect(screen.getByText(/Rafael Lima/)).toBeOnTheScreen();

  await perform(() =>
    NavigationService.navigate(RESCHEDULE_SCREEN, { appointment: anAppointment({ professionalId: 1 }) }),
  );
  expect(currentRoute()).toMatchObject({ route: RESCHEDULE_SCREEN });
  expect(screen.getAllByText(/Helena Martins/)).not.toEqual([]);
});
