export const AFTER_SESSION = {
  BOOK_SESSION: {
    DEFAULT_CTA: {
      TITLE: null,
      SUBTITLE: 'Agende sua próxima sessão com {{professionalName}} para',
    },
    DISCOUNT_CTA: {
      TITLE: null,
      SUBTITLE: 'Agende sua próxima sessão com {{professionalName}} e ganhe {{amount}} OFF',
    },
    B2B_CTA: {
      SUBTITLE: 'Use seu benefício e agende a próxima sessão com {{professionalName}} para',
    },
    NO_TIME_CTA: {
      TITLE: null,
      SUBTITLE: 'Escolha um horário para a sua próxima sessão com {{professionalName}}',
    },
    MORE_SCHEDULE_BUTTON: 'Veja mais horários',
    DATE_FORMAT: 'dddd, D [de] MMM [às] HH[:]mm',
    WIPE_WEEKDAY_SUFFIX: '-feira',
  },
  TRACK_MOOD: {
    TITLE: null,
    SUBTITLE: null,
    BUTTON: null,
  },
};
