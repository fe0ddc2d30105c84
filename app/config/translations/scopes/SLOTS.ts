export const SLOTS = {
  ERROR_TITLE: 'Ocorreu um erro',
  NO_AVAILABILITY: null,
  DEPRECATED_AVAILABLE_NOW: null,
  AVAILABLE_NOW: null,
  SCHEDULE_SESSION: null,
  SEE_MORE_SCHEDULES: null,
  SELECT_TIME: null,
  NEXT_SLOT: {
    TEXT: 'Próximo horário: {{time}}',
    TIME_FORMAT: 'MMM, DD, HH:mm',
  },
};
