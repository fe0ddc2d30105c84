export const RECURRENCE = {
  CARD: {
    ORIGINAL_DATE_FORMAT: 'dddd, D [de] MMMM [de] YYYY [às] HH:mm',
  },
  CUSTOM_SCHEDULE: {
    NAV_TITLE: null,
  },
  MODAL: {
    DATE_FORMAT_OPTION: null,
  },
  SCHEDULING: {
    FAILURE: 'Não conseguimos agendar suas sessões recorrentes. Tente de novo.',
  },
  VALIDATION: {
    FETCH_FAILURE: 'Não conseguimos conferir os horários. Tente de novo.',
  },
};
