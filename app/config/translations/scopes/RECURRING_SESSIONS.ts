const FREQUENCY_CONFIRMATION = { WEEKLY: 'toda semana', BIWEEKLY: 'a cada duas semanas', MONTHLY: 'uma vez por mês' };

/** Keys with "FORMAT" hold date patterns: their words, and their placeholders, stand in brackets. */
export const RECURRING_SESSIONS = {
  CARD: {
    BADGE: 'Sessão recorrente',
    BODY_ACTIONS: { DELETE: 'Encerrar', EDIT: 'Alterar' },
    PROCESSING_LINK: 'Ver próximas sessões',
    PROCESSING_TEXT: 'Ainda estamos agendando as sessões desta recorrência.',
  },
  EDITING: {
    ACTIONS: { CONFIRM: 'Continuar', NAV_SESSIONS_BUTTON: 'Ver sessões recorrentes' },
    DETAILS_CARD_TITLE: 'Como está hoje',
    ERROR: { BODY_TITLE: 'Não conseguimos confirmar a alteração. Confira sua recorrência e tente de novo.' },
    FREQUENCY_LABEL: 'Frequência das sessões',
    GUIDANCE: {
      TEXT_0: 'Escolha o dia da próxima sessão.',
      TEXT_1: 'Toque em um horário livre.',
      TEXT_2: 'Escolha a frequência.',
      TEXT_3: 'Confira e confirme.',
    },
    MODAL: {
      ACTIONS: { BACK: 'Voltar', CONFIRM: 'Alterar recorrência' },
      BODY: '{{date}}.',
      BODY_DATE_FORMAT: 'dddd, D [de] MMMM, [às] HH:mm',
      BODY_PREFIX: 'A primeira sessão no novo horário será',
      CONFIRM_RECURRING: 'As sessões que passarem do seu plano são pagas uma a uma. Podemos fazer a mudança?',
      DETAILS_CARD_TITLE: 'Como vai ficar',
      FREQUENCY_CONFIRMATION,
      LOADING: 'Alterando suas sessões…',
      TITLE: 'Confira o novo horário',
    },
    SCHEDULING_DETAILS: {
      DATE_FORMAT: '[{{frequency}}], dddd [às] HH:mm, [a partir de] D [de] MMMM',
      DATE_FORMAT_OPTION: '[{{frequencyConfirmation}}], dddd [às] HH:mm',
      DATE_FORMAT_ALONE: 'dddd [às] HH:mm',
      FREQUENCY_CONFIRMATION,
      TITLE: 'Sua escolha',
    },
    SUCCESS: {
      BODY_MESSAGE: 'Você encontra as novas datas em Minhas sessões.',
      BODY_TITLE: 'Pronto, sua recorrência tem um novo horário.',
    },
    TITLE: 'Alterar recorrência',
    TOOLTIP_CARD_TEXT: 'Mostramos só os horários que continuam livres nas próximas semanas.',
  },
  EMPTY_STATE: {
    FIRST_SESSION_CTA: 'Buscar profissional',
    NOTES: 'Depois de agendar uma sessão, você pode reservar o mesmo horário para as próximas.',
    TITLE: 'Você ainda não tem sessões recorrentes',
  },
  FEEDBACK: {
    ERROR: {
      DELETE_FAILURE: 'Não conseguimos encerrar a recorrência. Tente de novo.',
      EDIT_FAILURE: 'Não conseguimos alterar a recorrência. Tente de novo.',
      FETCH_FAILURE: 'Não conseguimos carregar suas sessões recorrentes. Tente de novo.',
    },
    SUCCESS: {
      DELETE_RECURRENCE: 'Recorrência encerrada. As sessões já agendadas continuam valendo.',
      DELETE_RECURRENCE_AND_SESSIONS: 'Recorrência encerrada e sessões canceladas.',
      DELETE_RECURRENCE_WITH_SESSIONS_WARNING:
        'Recorrência encerrada, mas nem todas as sessões puderam ser canceladas. Confira em Minhas sessões.',
    },
  },
  MODAL: {
    BACK_BUTTON: 'Voltar',
    CANCELLATION_OPTIONS: { NO: 'Não, manter as sessões', YES: 'Sim, cancelar as sessões' },
    CLOSE_BUTTON: 'Manter recorrência',
    CONFIRMATION: {
      EDITING: {
        BUTTON: 'Alterar',
        TEXT: 'Dá para mudar o dia, o horário e a frequência sem encerrar.',
      },
      NOTES: 'Ao encerrar, este horário deixa de ser reservado para você e pode ser ocupado por outra pessoa.',
    },
    DELETE_BUTTON: 'Encerrar recorrência',
    INPUT_PLACEHOLDER: 'Conte em poucas palavras',
    MANDATORY_FIELD_ERROR: 'Precisamos desta resposta para continuar.',
    NOTES: 'Você continua podendo agendar sessões avulsas.',
    REASONS_OPTIONS: {
      ACCIDENTAL_ACTIVATION: 'Ativei sem querer',
      CHANGE_SPECIALIST: 'Quero trocar de profissional',
      EDIT: 'Quero outro dia ou horário',
      OTHERS: 'Outro motivo',
      PAUSE: 'Vou fazer uma pausa',
    },
    SELECT_PLACEHOLDER: 'Escolha um motivo',
    SELECT_REASON: 'Qual é o motivo?',
    SESSIONS_CANCELLATION: 'Cancelar também as sessões já agendadas?',
    TITLE: 'Encerrar a recorrência?',
    TOOLTIP_TEXT: 'Sessões que estão perto de começar não podem mais ser canceladas.',
  },
  NAV_TITLE: 'Sessões recorrentes',
};
