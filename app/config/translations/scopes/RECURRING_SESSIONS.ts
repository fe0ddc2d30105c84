export const RECURRING_SESSIONS = {
  CARD: {
    BADGE: null,
  },
  EMPTY_STATE: {
    FIRST_SESSION_CTA: null,
    NOTES: null,
    TITLE: null,
  },
  FEEDBACK: {
    ERROR: {
      DELETE_FAILURE: 'Não conseguimos encerrar a recorrência. Tente de novo.',
      EDIT_FAILURE: 'Não conseguimos alterar a recorrência. Tente de novo.',
      FETCH_FAILURE: 'Não conseguimos carregar suas sessões recorrentes. Tente de novo.',
    },
    SUCCESS: {
      DELETE_RECURRENCE: null,
      DELETE_RECURRENCE_AND_SESSIONS: null,
      DELETE_RECURRENCE_WITH_SESSIONS_WARNING: null,
    },
  },
  MODAL: {
    BACK_BUTTON: null,
    CANCELLATION_OPTIONS: {
      NO: null,
      YES: null,
    },
    CLOSE_BUTTON: null,
    CONFIRMATION: {
      EDITING: {
        BUTTON: null,
        TEXT: null,
      },
      NOTES: null,
    },
    DELETE_BUTTON: null,
    MANDATORY_FIELD_ERROR: null,
    SELECT_PLACEHOLDER: null,
    TITLE: null,
  },
  NAV_TITLE: null,
};
