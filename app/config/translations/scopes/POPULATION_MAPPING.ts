export const POPULATION_MAPPING = {
  ANSWER_ASSESSMENT: 'Responder agora',
  CHECKOUT_CARD: {
    DESCRIPTION_ON_FIRST: 'Recebemos seu pedido. Que tal contar como você está? Leva poucos minutos.',
    DESCRIPTION_ON_NEXT: 'Recebemos seu pedido. Que tal refazer o seu check-up e ver o que mudou?',
    TITLE: 'Check-up emocional',
  },
  CHECK_UP: {
    FIRST: {
      CHECKLIST: {
        ONE: null,
      },
      SUBTITLE: null,
      TITLE: null,
    },
    NEXT: {
      CHECKLIST: {
        ONE: null,
        TWO: null,
      },
      SUBTITLE: null,
      TITLE: null,
    },
  },
  POPULATION_MAPPING_SURVEY_RESULT: {
    COORDINATED_CARE_NEXT_STEP_LABEL: null,
    NEXT_STEP_LABEL: null,
    RESULT_INDICATES_LABEL: null,
  },
  REMEMBER_LATER: null,
  SURVEY: {
    NAV_TITLE: 'Check-up emocional',
  },
};
