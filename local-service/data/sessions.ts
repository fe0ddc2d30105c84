import { dayAt } from './dayAt';
import { PROFESSIONALS } from './professionals';

/** Paid sessions, past and coming, each person's in the order of time. */
export function seedSessions(now: Date) {
  const series = [
    { userId: 'ana', professional: PROFESSIONALS.helena, hour: 15, days: [-20, -13, -6, 1] },
    { userId: 'bruno', professional: PROFESSIONALS.rafael, hour: 19, days: [-11, -4, 3] },
    { userId: 'elisa', professional: PROFESSIONALS.helena, hour: 9, days: [-9, -2, 5] },
  ];
  return series
    .flatMap(({ hour, days, ...who }) => days.map((day) => ({ ...who, startsAt: dayAt(now, day, hour) })))
    .map((session, index) => ({ id: 501 + index, ...session }));
}
