export const VERSION_REQUIREMENT = {
  DEPRECATED: {
    NOT_SUPPORTED: {
      BODY: null,
      BUTTON: null,
    },
    SUPPORTED: {
      BODY: null,
      BUTTON: null,
    },
    TITLE: null,
  },
  DISCONTINUED: {
    NOT_SUPPORTED: {
      BODY: null,
    },
    SUPPORTED: {
      BODY: null,
      BUTTON: null,
    },
    TITLE: null,
  },
  FAIL_OPEN_STORE: {
    MESSAGE: null,
    TITLE: null,
  },
};
