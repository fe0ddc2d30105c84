export const COORDINATED_CARE_JOURNEY = {
  EMPTY_HISTORY_LABEL: null,
  EVALUATION_TITLE_WEBVIEW: 'Avaliação',
  GENERIC_TITLE: null,
  SOS: {
    FIRST_STAGE: {
      PHONE_ERROR_MESSAGE: null,
      PHONE_INFO_TEXT: null,
      PHONE_LABEL: null,
    },
  },
};
