export const ACCOUNT_RECOVERY = {
  ACCOUNT_VALIDATION: {
    FORM_VALIDATION: {
      NEW_EMAIL_SAME_PREV: null,
      PASSWORD: {
        NOT_THE_SAME: null,
      },
    },
    INPUT_BIRTHDAY: null,
    INPUT_NEXT_EMAIL: null,
    INPUT_PEV_EMAIL: null,
    INPUT_PHONE: null,
    INVALID_CARD_FEEDBACK: {
      BUTTON: null,
      TITLE: null,
    },
    PHONE_INCOMPLETE_ERROR_MESSAGES: null,
    SEARCH_INPUT_PLACEHOLDER: null,
    SUBTITLE: null,
    TITLE: null,
    TRIES_FEEDBACK: {
      EXCEEDED_NUMBER_ATTEMPTS: null,
      ONE_ATTEMPT_LEFT: null,
      REMAINING_ATTEMPTS: null,
      TITLE: null,
    },
  },
  ALERT_EMAIL_NOT_AVAILABLE: null,
  CONTINUE: null,
  EMAIL_NOT_AVAILABLE: null,
  PHONE_VALIDATION: {
    RESEND_BTN: null,
    SUBTITLE: null,
    SUPPORT: {
      LINK: null,
      TITLE: null,
    },
    TITLE: null,
  },
  RECOVERY_COMPLETED: {
    BUTTON: null,
    SUBTITLE: null,
    TITLE: null,
  },
  RETRIEVE_ACCOUNT: null,
  UPDATE_PASSWORD: {
    CONFIRM_NEW_PASSWORD: null,
    NEW_PASSWORD: null,
    SUBTITLE: null,
    TITLE: null,
  },
};
