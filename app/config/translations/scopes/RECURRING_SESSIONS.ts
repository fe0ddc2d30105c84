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
      DELETE_FAILURE: null,
      EDIT_FAILURE: null,
      FETCH_FAILURE: null,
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
