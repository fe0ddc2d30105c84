import type { ScheduledLocalNotification } from 'app/platform/local-notifications/LocalNotifications';
import { getNextDayOfTheWeek } from './getNextDayOfTheWeek';
import { type Repetition, WEEKDAYS, type Weekday } from './Repetition';

type Occurrence = Pick<ScheduledLocalNotification, 'date' | 'repeatType'>;

/** The phone knows no sets of weekdays, so a set becomes one weekly notification for each of its days. */
export function occurrencesOf(start: Date, repetition?: Repetition): Occurrence[] {
  if (typeof repetition !== 'object') return [{ date: start, repeatType: repetition }];
  return Object.keys(repetition)
    .filter(isWeekday)
    .map((weekday) => ({ date: getNextDayOfTheWeek(weekday, start), repeatType: 'week' }));
}

function isWeekday(key: string): key is Weekday {
  return WEEKDAYS.some((weekday) => weekday === key);
}
