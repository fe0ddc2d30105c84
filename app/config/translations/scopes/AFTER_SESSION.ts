export const AFTER_SESSION = {
  BOOK_SESSION: {
    DEFAULT_CTA: {
      TITLE: 'Vamos continuar?',
      SUBTITLE: 'Agende sua próxima sessão com {{professionalName}} para',
    },
    DISCOUNT_CTA: {
      TITLE: 'Sua próxima sessão com desconto',
      SUBTITLE: 'Agende sua próxima sessão com {{professionalName}} e ganhe {{amount}} OFF',
    },
    B2B_CTA: {
      SUBTITLE: 'Use seu benefício e agende a próxima sessão com {{professionalName}} para',
    },
    NO_TIME_CTA: {
      TITLE: 'Vamos continuar?',
      SUBTITLE: 'Escolha um horário para a sua próxima sessão com {{professionalName}}',
    },
    MORE_SCHEDULE_BUTTON: 'Veja mais horários',
    DATE_FORMAT: 'dddd, D [de] MMM [às] HH[:]mm',
    WIPE_WEEKDAY_SUFFIX: '-feira',
  },
  TRACK_MOOD: {
    TITLE: 'Como você está agora?',
    SUBTITLE: 'Registre como você se sente depois da sessão.',
    BUTTON: 'Registrar humor',
  },
};
