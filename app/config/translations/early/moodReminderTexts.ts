/** Part of `MOODTRACKER_DIARY`, kept apart because the remote defaults need it before the late part has come. */
export const moodReminderTexts = {
  TITLE: 'Como você está hoje?',
  MESSAGE: 'Tire um minuto para registrar o que você sente.',
};
