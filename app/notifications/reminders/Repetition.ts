/** In the order of `Date.getDay`. */
export const WEEKDAYS = ['sun', 'mon', 'tue', 'wed', 'thu', 'fri', 'sat'] as const;

export type Weekday = (typeof WEEKDAYS)[number];

/** Every day, every week, or on each weekday that is a key of the set, whatever its value. */
export type Repetition = 'day' | 'week' | Partial<Record<Weekday, unknown>>;
