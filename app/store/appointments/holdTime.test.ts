import { dayjs } from 'app/utils/dates';
import type { HeldTime } from './HeldTimeActionCreators';
import { HOLD_MS, withHeldTimes } from './holdTime';

const DAY = dayjs('2030-03-12T09:00:00-03:00');
const at = (hour: number) => DAY.hour(hour);
const free = [at(8), at(11)].map((start) => ({ start, end: start.add(50, 'minute') }));

test.each<[string, Partial<HeldTime>, number[]]>([
  ['a time that the user holds', {}, [8, 10, 11]],
  ['a held time that is free anyway', { start: at(11).toISOString() }, [8, 11]],
  ["another professional's time", { professionalId: 2 }, [8, 11]],
  ["another day's time", { start: at(34).toISOString() }, [8, 11]],
  ['a hold that has run out', { takenAt: Date.now() - HOLD_MS }, [8, 11]],
  ['a session for right now', { start: undefined }, [8, 11]],
])('the times that a day offers, with %s: %j', (_case, differences, hours) => {
  const start = at(10).toISOString();
  const held = { id: 7, professionalId: 1, start, hasNoShowPrice: false, takenAt: Date.now(), ...differences };
  // The store and the list of sessions can both name the same hold.
  expect(withHeldTimes(free, [held, { ...held }], 1, DAY).map((slot) => slot.start.hour())).toEqual(hours);
});
