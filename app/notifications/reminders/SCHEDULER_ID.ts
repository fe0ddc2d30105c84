/** Only for the mood tracker: another kind of reminder needs an id of its own. */
export const SCHEDULER_ID = 'moodtracker';
