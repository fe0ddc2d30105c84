export const IMPERSONATE = {
  ACTIONS: {
    CAUTION: null,
    FAILURE: null,
    SUCCESS: null,
    TITLE: null,
    UNLINK_PHONE: {
      CONFIRMATION: null,
      DESCRIPTION: null,
      LABEL: null,
    },
  },
  COMPLETE: null,
  CONFIRM_TITLE: null,
  ERROR: null,
  PROFESSIONAL_NOT_ALLOWED: null,
  PROVIDE_ALL_INFO: null,
  TITLE: null,
  USER_INFO: {
    EMAIL: null,
    ID: null,
    NAME: null,
    PHONE: null,
  },
  WAIT: null,
};
