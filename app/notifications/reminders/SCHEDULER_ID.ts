/** The mood tracker's alone: another kind of reminder needs an id of its own. */
export const SCHEDULER_ID = 'moodtracker';
