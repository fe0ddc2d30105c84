import type { Appointment } from 'app/services/appointments/Appointment';
import { rootReducer } from 'app/store/rootReducer';
import { anAppointment } from 'testing/anAppointment';
import { hasPendingScreeningSessionToScheduleSelector } from './coordinatedCareSelectors';

const currentPeriodStartsAt = '2030-01-01T03:00:00.000Z';
const screening = {
  createdAt: '2030-01-01T03:00:00.001Z',
  subscription: { subscriptionId: 1, coordinatedCareType: 'screening' },
};

test.each<[string, Partial<Appointment>, boolean]>([
  ['one booked in the period', {}, false],
  ['one booked as the period began', { createdAt: currentPeriodStartsAt }, true],
  ['a cancelled one', { status: 'cancelled' }, true],
  ['one of another plan', { subscription: { subscriptionId: 2, coordinatedCareType: 'master' } }, true],
])('is the screening session still to book, with %s', (_case, changes, expected) => {
  const { appointments } = rootReducer(undefined, { type: 'start' });
  const state = { appointments: { ...appointments, items: [anAppointment({ ...screening, ...changes })] } };
  expect(hasPendingScreeningSessionToScheduleSelector({ currentPeriodStartsAt })(state)).toBe(expected);
});
