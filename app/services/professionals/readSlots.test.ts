import { quietLogger } from 'testing/quietLogger';
import { type AvailabilitySlotsResult, readSlots } from './AvailabilitySlotsResult';

const noon = { start: '2030-03-05T12:00:00Z', end: '2030-03-05T12:50:00Z' };

beforeEach(quietLogger);

test.each([
  ['whole', { availabilitySlots: [noon], nextSlot: noon }, 1, true],
  [
    'with a time that lacks its start',
    { availabilitySlots: [{ ...noon, start: null }, noon], nextSlot: null },
    1,
    false,
  ],
  ['without times', { availabilitySlots: null, nextSlot: { start: null, end: null } }, 0, false],
])('a day %s', (_case, reply, count, hasNext) => {
  const { slots, nextSlot } = readSlots(reply as AvailabilitySlotsResult);
  expect(slots.map(({ start }) => start.toISOString())).toEqual(Array(count).fill('2030-03-05T12:00:00.000Z'));
  expect(nextSlot !== undefined).toBe(hasNext);
});
