import type { Identifier } from 'app/services/Identifier';
import { dayjs } from 'app/utils/dates';

interface ComplaintPreset {
  /** The id of a reason. */
  id: Identifier;
  complaintsIds: Identifier[];
}

/** Counts calendar days of the device. A session that is still to come is recent too. */
export function isRecentSession(day: string | undefined, now: Date, rangeOfDays: number): boolean {
  return day !== undefined && !dayjs(day).isBefore(dayjs(now).subtract(rangeOfDays, 'day'), 'day');
}

/** The search's complaints that the chosen reasons stand for, each once. */
export function complaintsOf(presets: ComplaintPreset[], selectedIds: Identifier[]): Identifier[] {
  return [
    ...new Set(
      presets.filter(({ id }) => selectedIds.includes(id)).flatMap(({ complaintsIds }) => complaintsIds ?? []),
    ),
  ];
}
