export const CHECKOUT = {
  API_ERRORS: {
    GENERIC_PAYMENT: null,
    GENERIC_UNKNOWN: null,
    TITLE: null,
  },
  APPOINTMENT: {
    LICENSE: null,
    ORIGINAL_SCHEDULING_DATE_FORMAT: null,
    RESERVED_MODAL: {
      CONTINUE_BUTTON: null,
      LEAVE_BUTTON: null,
      TEXT: null,
      TITLE: null,
    },
    SCHEDULING_DATE_FORMAT: null,
    TITLE: null,
  },
  BILLING_DATA: {
    DUPLICATE_FISCAL_ID: {
      FIELD_LABEL: 'Este CPF já está em outra conta.',
      SUPPORT_BUTTON_LABEL: null,
    },
    DUPLICATE_FOREIGN_FISCAL_ID: {
      FIELD_LABEL: 'Este documento já está em outra conta.',
    },
    FORM: {
      BUTTONS: {
        BACK: null,
        COMPLETE: null,
        NEXT: null,
        TRANSFER: null,
      },
      FISCAL_ID: {
        DOC_TYPE: null,
      },
    },
    RECOVER_FISCAL_ID_SESSION: {
      TOOLTIP: {
        BODY: null,
        TITLE: null,
      },
    },
  },
  PAYMENT_SUMMARY: {
    TIMER_CARD: {
      FIND: null,
      LOADING: {
        TEXT: null,
      },
      NEGATIVE: {
        PREFIX: null,
        TEXT: null,
      },
      NO_DATA: {
        PREFIX: null,
        TEXT: null,
      },
    },
  },
  SUCCESS: {
    INITIAL_RECEPTION_CTA: {
      BUTTON: null,
      SUBTITLE: null,
      TITLE: null,
    },
  },
};
