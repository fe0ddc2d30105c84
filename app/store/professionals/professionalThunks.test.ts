import { dayjs } from 'app/utils/dates';
import { createAccountStore } from 'testing/createAccountStore';
import { fakeHttp } from 'testing/fakeHttp';
import { quietLogger } from 'testing/quietLogger';
import { findAvailabilitySlotsForProfessional, findProfessionalById } from './professionalThunks';

const SLOTS = '/availabilitySlots';
const day = { professionalId: 1, startDate: dayjs(), endDate: dayjs() };
const slotsAt = (start: string) => ({ json: { availabilitySlots: [{ start, end: start }], total: 1 } });

quietLogger();

test.each([
  ['answer', slotsAt('2030-01-01T10:00:00Z')],
  ['failure', { status: 500 }],
])('the late %s of a former day changes nothing', async (_case, late) => {
  const { store } = await createAccountStore();
  const answerFirst = fakeHttp.hold('GET', SLOTS);
  fakeHttp.on('GET', SLOTS, slotsAt('2030-01-02T10:00:00Z'));
  const first = store.dispatch(findAvailabilitySlotsForProfessional(day));
  await store.dispatch(findAvailabilitySlotsForProfessional(day));
  answerFirst(late);
  await first;
  const { data, error } = store.getState().professionals.resource.availabilitySlots;
  expect([data?.[0]?.start.date(), error]).toEqual([2, undefined]);
});

test('times that arrive after another professional are not kept under the new name', async () => {
  const { store } = await createAccountStore();
  const answerSlots = fakeHttp.hold('GET', SLOTS);
  fakeHttp.on('GET', '/professionals/2', { json: { id: 2, slug: 'b', displayName: 'B' } });
  const slots = store.dispatch(findAvailabilitySlotsForProfessional(day));
  await store.dispatch(findProfessionalById(2));
  answerSlots(slotsAt('2030-01-01T10:00:00Z'));
  await slots;
  expect(store.getState().professionals.resource).toMatchObject({ data: { id: 2 } });
  expect(store.getState().professionals.resource.availabilitySlots.data).toBeUndefined();
});
