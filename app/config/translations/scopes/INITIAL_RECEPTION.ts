export const INITIAL_RECEPTION = {
  ACTIONS: {
    CLOSE: null,
    CONTINUE: null,
    SEND: null,
  },
  FAILURE: {
    BODY: null,
    TITLE: null,
  },
  MODAL: {
    BODY: null,
    LEAVE: null,
    STAY: null,
    TITLE: null,
  },
  STEPS: {
    DIFFICULTIES: {
      TITLE: null,
    },
    MEDICINES: {
      TITLE: null,
      WHICH_MEDICINE: null,
    },
    OPTIONS: {
      NO: null,
      YES: null,
    },
    REASONS: {
      ERROR: null,
      OTHER_OPTION: null,
      TITLE: null,
    },
    SUBTITLE: null,
    THERAPY: {
      TITLE: null,
    },
  },
  SUCCESS: {
    SUBTITLE: null,
    TITLE: null,
  },
};
