import type { WeekStart } from 'app/components/calendar/calendarTypes';
import { dateFormats } from 'app/components/calendar/dateFormats';
import { dayjs } from 'app/utils/dates';

/** The labels of the seven columns. `ownLabels` begin with Sunday, and are used only if there are seven. */
export function weekdayLabels(weekStartsOn: WeekStart, ownLabels: readonly string[] = []): string[] {
  const labels = ownLabels.length === 7 ? ownLabels : Array.from({ length: 7 }, (_, weekday) => initialOf(weekday));
  return [...labels.slice(weekStartsOn), ...labels.slice(0, weekStartsOn)];
}

function initialOf(weekday: number) {
  return dayjs(0).day(weekday).format(dateFormats.daysFormat).charAt(0).toUpperCase();
}
