/*
 * Checks when a booked time is taken and when it is free again, moving the service's clock and not
 * waiting. Both tests use one time of professional 101.
 */
import { dayAt } from 'local-service/data/dayAt';
import { setUpService } from 'local-service/testing/setUpService';

const { caller, control, signIn } = setUpService();
const startDate = dayAt(new Date(), 20, 10);
const booking = { professionalId: 101, startDate };

/**
 * The range starts and ends at the same instant, so total is 1 if that time is free and 0
 * otherwise.
 */
const isFree = async () =>
  (
    await caller().get(
      `/main/professionals/availabilitySlots?professionalId=101&startDate=${startDate}&endDate=${startDate}`,
    )
  ).body.total === 1;

test('a booking holds its time against others for fifteen minutes', async () => {
  const [ana, bruno] = [await signIn('ana'), await signIn('bruno')];
  const { id } = (await ana.post('/main/appointments/', booking)).body;
  await control({ command: 'moveClock', minutes: 14 });
  expect(await isFree()).toBe(false);
  expect((await bruno.post('/main/appointments/', booking)).status).toBe(409);
  // Somebody else's appointment answers like one that does not exist.
  expect((await bruno.delete(`/main/appointments/${id}`)).status).toBe(404);

  // 14 + 1 minutes: the hold is already over at exactly fifteen, and the unpaid booking reads as
  // cancelled.
  await control({ command: 'moveClock', minutes: 1 });
  expect(await isFree()).toBe(true);
  expect((await ana.get(`/main/appointments/${id}`)).body.status).toBe('cancelled');
});

test('a paid session is moved once, and its time is free again when it is cancelled', async () => {
  const ana = await signIn('ana');
  const move = (to: string) => ana.post('/main/appointments/504/createReschedule', { startDate: to });
  expect((await move(startDate)).status).toBe(200);
  expect(await isFree()).toBe(false);
  expect((await move(dayAt(new Date(), 21, 10))).body.message).toBe('AppointmentCannotBeRescheduled');
  await ana.delete('/main/appointments/504');
  expect(await isFree()).toBe(true);
});
