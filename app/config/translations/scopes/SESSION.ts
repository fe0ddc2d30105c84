export const SESSION = {
  MOODTRACKER_MODAL: {
    BODY: 'Ainda dá tempo. Anotar o que você sente agora pode ajudar na conversa.',
    MOODTRACKER_BUTTON: 'Registrar emoção',
    SESSION_BUTTON: 'Ir para a sessão',
    TITLE: 'Como você está antes da sessão?',
  },
  RECEIPT: {
    BACK_BUTTON: null,
    CONFIRM_INFO_TITLE: null,
    FORM: {
      ERRORS: {
        EMPTY: null,
      },
      FIELDS: {
        FISCAL_ID: null,
        NAME: null,
      },
    },
    MISSING_FIELDS: {
      ADDRESS: null,
      DISPLAY_NAME: null,
      FISCAL_ID: null,
      LICENSE: null,
      REGION: null,
      SIGNATURE: null,
      TYPE: null,
    },
    REQUEST_ERROR_DESCRIPTION: null,
    REQUEST_ERROR_TITLE: null,
    REQUEST_INFO_DESCRIPTION: null,
    REQUEST_INFO_TITLE: null,
    REQUEST_SUCCESS_TITLE: null,
    SAVE_BUTTON: null,
    SEND_MESSAGE_BUTTON: null,
  },
};
