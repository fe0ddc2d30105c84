export const POST_JOURNEY_RATING = {
  BAD_ANSWER: {
    REFLECTION: {
      INPUT_PLACEHOLDER: null,
    },
  },
  COMING_SOON: {
    CLOSE: 'Fechar',
    MESSAGE: 'Ainda não dá para avaliar sua jornada pelo app. Estamos preparando este espaço.',
    TITLE: 'Avaliação em breve',
  },
  ERROR: {
    SUBTITLE: null,
    TITLE: null,
  },
  MODAL_HEADER: {
    TITLE: null,
  },
};
