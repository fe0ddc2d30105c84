/** The scheduler of the mood tracker's reminders. */
export const SCHEDULER_ID = 'moodtracker';
