import { dayjs } from 'app/utils/dates';
import type { HeldTime } from './HeldTimeActionCreators';
import { HOLD_MS, withHeldTimes } from './holdTime';

const DAY = dayjs('2030-03-12T09:00:00-03:00');
const at = (hour: number) => DAY.hour(hour);
const free = [at(8), at(11)].map((start) => ({ start, end: start.add(50, 'minute') }));

test.each<[string, Partial<HeldTime>, number[]]>([
  ['this one', {}, [8, 10, 11]],
  ['one that is listed', { start: at(11).toISOString() }, [8, 11]],
  ['one of another professional', { professionalId: 2 }, [8, 11]],
  ['one of another day', { start: at(34).toISOString() }, [8, 11]],
  ['one that has run out', { takenAt: Date.now() - HOLD_MS }, [8, 11]],
  ['a session for right now', { start: undefined }, [8, 11]],
])('of the times that somebody holds, a day offers %s: %j', (_case, differences, hours) => {
  const start = at(10).toISOString();
  const held = { id: 7, professionalId: 1, start, hasNoShowPrice: false, takenAt: Date.now(), ...differences };
  // The phone and the list of sessions can both tell of it.
  expect(withHeldTimes(free, [held, { ...held }], 1, DAY).map((slot) => slot.start.hour())).toEqual(hours);
});
