export const COORDINATED_CARE_JOURNEY = {
  EMPTY_HISTORY_LABEL: 'Nada por aqui ainda',
  EVALUATION_TITLE_WEBVIEW: 'Avaliação',
  GENERIC_TITLE: 'Jornada de cuidado',
  SOS: {
    FIRST_STAGE: {
      PHONE_ERROR_MESSAGE: 'Digite o número completo, com DDD.',
      PHONE_INFO_TEXT: 'Para qual número podemos ligar?',
      PHONE_LABEL: 'Telefone com DDD',
    },
  },
};
