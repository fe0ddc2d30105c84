const NOTES =
  'As sessões que passarem do seu plano são pagas uma a uma. Você pode alterar ou encerrar a recorrência em Minhas sessões.';
const FREQUENCY_CONFIRMATION = { WEEKLY: 'toda semana', BIWEEKLY: 'a cada duas semanas', MONTHLY: 'uma vez por mês' };
// The server may have made the series although its answer was lost, and people would pay for a second one too.
const UNCONFIRMED = 'Não conseguimos confirmar a recorrência. Confira suas sessões e tente de novo.';

/** Keys with "FORMAT" hold date patterns: their words, and their placeholders, stand in brackets. */
export const RECURRENCE = {
  ACTIVATION: {
    EMPTY_STATE: {
      BUTTON_TEXT: 'Buscar profissional',
      NOTES: 'Agende uma sessão e, se fizer bem para você, reserve o mesmo horário nas próximas semanas.',
      TITLE: 'Nenhuma sessão para repetir agora',
    },
    NAV_TITLE: 'Repetir sessão',
  },
  CARD: {
    ACTIONS: { CONTINUE: 'Continuar', NOT_NOW: 'Agora não' },
    CUSTOM_SCHEDULE: 'Escolher outro dia e horário',
    DATE_FORMAT: 'dddd [às] HH:mm',
    DESCRIPTION: 'Com a recorrência, agendamos as próximas sessões para você, no mesmo dia da semana e horário.',
    DETAILS: 'Você pode alterar ou encerrar quando quiser.',
    FREQUENCY: { WEEKLY: 'Semanal', BIWEEKLY: 'Quinzenal', MONTHLY: 'Mensal' },
    FREQUENCY_LABEL: 'Frequência das sessões',
    HEADER_TITLE: 'Sessão agendada',
    ORIGINAL_DATE_FORMAT: 'dddd, D [de] MMMM [de] YYYY [às] HH:mm',
    SUBTITLE: 'Quer manter este horário reservado?',
    TITLE: 'Sessões recorrentes',
  },
  CUSTOM_SCHEDULE: {
    ACTIONS: { CONFIRM: 'Continuar', NAV_SESSIONS_BUTTON: 'Ver minhas sessões' },
    DETAILS_CARD_TITLE: 'Quem cuida de você',
    ERROR: { BODY_TITLE: UNCONFIRMED },
    FREQUENCY_LABEL: 'Frequência das sessões',
    GUIDANCE: {
      TEXT_0: 'Escolha o dia da primeira sessão.',
      TEXT_1: 'Toque em um horário livre.',
      TEXT_2: 'Escolha a frequência.',
      TEXT_3: 'Confira e confirme.',
    },
    MODAL: {
      ACTIONS: { BACK: 'Voltar', CONFIRM: 'Ativar recorrência' },
      BODY: 'A primeira sessão será **{{date}}**. As seguintes são agendadas para você.',
      BODY_DATE_FORMAT: 'dddd, D [de] MMMM, [às] HH:mm',
      FREQUENCY_CONFIRMATION,
      LOADING: 'Agendando suas sessões…',
      NOTES,
      TITLE: 'Ativar a recorrência?',
    },
    NAV_TITLE: 'Escolher horário',
    SCHEDULING_DETAILS: {
      DATE_FORMAT: '[{{frequency}}], dddd [às] HH:mm, [a partir de] D [de] MMMM',
      DATE_FORMAT_OPTION: '[{{frequencyConfirmation}}], dddd [às] HH:mm, [com {{professionalName}}]',
      FREQUENCY_CONFIRMATION,
      TITLE: 'Sua escolha',
    },
    SELECT_FREQUENCY_PLACEHOLDER: 'Escolha a frequência',
    SUCCESS: { BODY_TITLE: 'Pronto, seu horário está reservado para as próximas sessões.' },
    TITLE: 'Um horário que cabe na sua rotina',
    TOOLTIP_CARD_TEXT: 'As próximas sessões seguem o **dia da semana e o horário** que você escolher aqui.',
  },
  FEEDBACK_TEXT: 'Pronto, seu horário está reservado para as próximas sessões.',
  MODAL: {
    BACK_BUTTON: 'Voltar',
    CONFIRM_BUTTON: 'Ativar recorrência',
    DATE_FORMAT_OPTION: '[{{frequencyConfirmation}}], dddd [às] HH:mm, [com]',
    FREQUENCY_CONFIRMATION,
    HIGHLIGHTED_BODY: 'agendadas automaticamente',
    LOADING: 'Agendando suas sessões…',
    NOTES,
    PREFIX_BODY: 'Suas próximas sessões serão',
    SUFFIX_BODY: 'neste horário, sempre que ele estiver livre.',
    TITLE: 'Ativar a recorrência?',
    TRY_AGAIN: 'Tentar de novo',
  },
  NAV_SESSIONS_BUTTON: 'Ver minhas sessões',
  SCHEDULING: { FAILURE: UNCONFIRMED },
  VALIDATION: {
    FETCH_FAILURE: 'Não conseguimos conferir os horários. Tente de novo.',
  },
};
