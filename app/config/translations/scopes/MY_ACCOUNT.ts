import { deleteAccountClauses } from 'app/config/translations/early/deleteAccountClauses';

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
    ...deleteAccountClauses,
    INFO_TITLE: null,
    SUBTITLE: null,
    TELL_US: null,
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
      BODY: 'Tudo certo! Agora sua conta está mais protegida.',
      BUTTON: 'Continuar',
      TITLE: 'E-mail confirmado',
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
