/** Part of `DASHBOARD`, kept apart because the home greets before the late part has come. */
export const dashboardHeaderTexts = {
  AFTERNOON_GREETING: 'Boa tarde',
  EVENING_GREETING: 'Boa noite',
  MORNING_GREETING: 'Bom dia',
  USER_NAME: '{{firstName}}',
};
