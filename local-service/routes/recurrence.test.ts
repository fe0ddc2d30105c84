import { setUpService } from 'local-service/testing/setUpService';

const { signIn } = setUpService();
const V2 = '/services/customer/v2/customer';
const SERIES = `${V2}/recurring-schedule`;

async function offerToElisa() {
  const api = await signIn('elisa');
  const { id } = (await api.get(`${V2}/validate-recurring`)).body.data.appointment;
  return { api, id, create: (frequency: string) => api.post(SERIES, { appointmentId: id, frequency }) };
}

test('a series is made once: the same request returns it again, and another series is refused', async () => {
  const { api, id, create } = await offerToElisa();
  const first = await create('weekly');
  expect((await create('weekly')).body.id).toBe(first.body.id);
  expect((await create('monthly')).status).toBe(409);
  expect((await api.get(SERIES)).body.recurringSchedules).toHaveLength(1);
  expect((await api.get(`${V2}/validate-recurring?appointmentId=${id}`)).body).toEqual({ recurringSchedule: false });
});

test('without a plan there is neither offer nor series', async () => {
  const api = await signIn('ana');
  expect((await api.get(`${V2}/validate-recurring`)).body).toEqual({ recurringSchedule: false });
  expect((await api.post(SERIES, { appointmentId: 504, frequency: 'weekly' })).status).toBe(409);
});

test("nobody moves another person's series", async () => {
  const change = { frequency: 'weekly', datetime: '2099-01-05T15:00:00.000Z' };
  expect((await (await signIn('elisa')).put('/services/customer/recurring-schedule/1', change)).status).toBe(404);
});
