export const MY_ACCOUNT = {
  DELETE_ACCOUNT: {
    BUTTON_LABEL: null,
    DELETE_ACCOUNT_BUTTON_LABEL: null,
    DELETE_ACCOUNT_MODAL: {
      DELETE_CANCEL: null,
      DELETE_CONFIRM: null,
      SUBTITLE: null,
      TITLE: null,
    },
    FIRST_INFO_CLAUSE: null,
    FOURTH_INFO_CLAUSE: null,
    INFO_TITLE: null,
    SECOND_INFO_CLAUSE: null,
    SUBTITLE: null,
    TELL_US: null,
    THIRD_INFO_CLAUSE: null,
    TITLE: null,
  },
  EMAIL_VALIDATION: {
    MODAL_CTA: {
      CONFIRM: null,
      CONFIRM_TITLE: null,
      HELP: null,
      SUBTITLE: null,
      TITLE: null,
    },
    TOOLTIP_CONFIRMATION: {
      BODY: null,
      BUTTON: null,
      TITLE: null,
    },
  },
  FIELDS: {
    EMAIL: null,
    PHONE: null,
    RECOVERY_EMAIL: null,
    RESET_PASSWORD: null,
  },
  NAV_TITLE: null,
};
