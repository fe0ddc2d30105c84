const CLARITY_OPTIONS = {
  CLEAR_AND_MADE_SENSE: 'Sim, ficaram claras e fizeram sentido',
  NOT_CLEAR: 'Não ficaram claras',
  UNDERSTOOD_WITH_DOUBTS: 'Entendi, mas fiquei com dúvidas',
};

const HIGHLIGHTS = {
  CONTENT_AND_SESSIONS: 'Os conteúdos e as sessões',
  PLATFORM_EASE_OF_USE: 'A facilidade de usar o app',
  PRACTICAL_GUIDANCE: 'As orientações para o dia a dia',
  PROFESSIONAL_CONDUCT: 'O cuidado de quem me atendeu',
};

const COMPLETE_CLARITY = { OPTIONS: CLARITY_OPTIONS, QUESTION: 'As etapas da jornada ficaram claras?' };

export const POST_JOURNEY_RATING = {
  ACTIONS: {
    BACK: 'Voltar',
    CLOSE: 'Fechar',
    CONTINUE: 'Continuar',
    GOT_IT: 'Entendi',
    SEND: 'Enviar',
  },
  BAD_ANSWER: {
    COMPLETE_CLARITY,
    REFLECTION: {
      INPUT_PLACEHOLDER: 'Conte o que foi difícil',
      OPTIONS: {
        LACK_OF_CLARITY: 'Não ficou claro o que fazer',
        LONG_OR_DIFFICULT_CONTENT: 'Conteúdos longos ou difíceis',
        MANY_SESSIONS: 'Sessões demais',
        MEANINGLESS_EVALUATIONS: 'Avaliações que não fizeram sentido',
        OTHER_REASON: 'Outro motivo',
      },
      QUESTION: 'Sentimos muito. O que foi difícil?',
    },
    SUPPORTIVE_SHARING: {
      INPUT_PLACEHOLDER: 'Escreva, se quiser',
      QUESTION: 'O que podemos fazer melhor?',
    },
  },
  CHECKOUT: {
    SUBTITLE: 'Sua opinião ajuda a cuidar melhor de você e de outras pessoas.',
    TITLE: 'Recebemos sua avaliação',
  },
  ERROR: {
    SUBTITLE: 'Confira sua conexão e tente de novo.',
    TITLE: 'Não conseguimos enviar sua resposta',
  },
  GOOD_ANSWER: {
    COMPLETE_CLARITY,
    REFLECTION: { OPTIONS: HIGHLIGHTS, QUESTION: 'Que bom. O que mais ajudou você?' },
    SUPPORTIVE_SHARING: {
      INPUT_PLACEHOLDER: 'Escreva, se quiser',
      QUESTION: 'O que deixaria a jornada ainda melhor?',
    },
  },
  GREAT_ANSWER: {
    COMPLETE_CLARITY,
    REFLECTION: { OPTIONS: HIGHLIGHTS, QUESTION: 'Que alegria. O que fez mais diferença?' },
    SUPPORTIVE_SHARING: {
      INPUT_PLACEHOLDER: 'Escreva, se quiser',
      QUESTION: 'Quer contar mais sobre o que viveu?',
    },
  },
  MODAL_HEADER: {
    TITLE: 'Jornada {{currentJourney}}',
  },
  OVERALL: {
    BAD: 'Ruim',
    GOOD: 'Boa',
    GREAT: 'Ótima',
    PREFIX_TITLE: 'Você concluiu a jornada',
    RATING_QUESTION: 'Como foi sua experiência?',
    SUBTITLE: 'São poucas perguntas, e leva cerca de um minuto.',
    SUFFIX_TITLE: 'Parabéns por se cuidar!',
  },
};
