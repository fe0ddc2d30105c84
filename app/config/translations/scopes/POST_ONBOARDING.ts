export const POST_ONBOARDING = {
  ACTIONS: {
    ACCEPT: null,
    ACCEPT_AND_CONTINUE: null,
    ACTIVATE_LATER: null,
    ANSWER_ASSESSMENT: null,
    ANSWER_TRIAGE: null,
    CONTINUE: null,
    NOT_NOW: null,
    START: null,
    SUPPORT_CONTACT: null,
  },
  FAILURE: {
    BODY: null,
    FETCH_FAILURE: 'Não conseguimos carregar seus dados. Tente de novo.',
    TITLE: null,
    UNKNOWN_ERROR: null,
  },
  SOCIAL_PROOF: {
    LOADING: null,
  },
  STEPS: {
    ACCEPT_TERMS: {
      SUBTITLE_UPDATE_TERMS: null,
      TITLE: null,
    },
    ACTIVATION_CODE: {
      CODE_PLACEHOLDER: null,
      CODE_SUBTITLE: null,
      FOOTER_TEXT: null,
      TITLE: null,
    },
    ACTIVATION_QUESTION: {
      OPTIONS: {
        NO: null,
        YES: null,
      },
      TITLE: null,
    },
    BENEFIT_ACTIVATION: {
      FISCAL_ID_DOC_TYPE: null,
      FOOTER_TEXT: null,
      TITLE: null,
    },
    GOALS: {
      DEFAULT: {
        DIVERSITY_AND_INCLUSION: {
          DESCRIPTION: null,
          TITLE: null,
        },
        EMOTIONAL_WELLBEING: {
          DESCRIPTION: null,
          TITLE: null,
        },
        HEALTH_AND_WELLBEING: {
          DESCRIPTION: null,
          TITLE: null,
        },
        PROFESSIONAL: {
          DESCRIPTION: null,
          TITLE: null,
        },
        RELATIONSHIPS: {
          DESCRIPTION: null,
          TITLE: null,
        },
        SELF_KNOWLEDGE: {
          DESCRIPTION: null,
          TITLE: null,
        },
      },
      SUBTITLE: null,
      TITLE: null,
    },
    PLAN: {
      DEFAULT: {
        FIVE: {
          DESCRIPTION: null,
        },
        FOUR: {
          DESCRIPTION: null,
        },
        ONE: {
          DESCRIPTION: null,
        },
        THREE: {
          DESCRIPTION: null,
        },
        TWO: {
          DESCRIPTION: null,
        },
      },
      SUBTITLE: null,
      TITLE: null,
    },
    REASONS: {
      DEFAULT: {
        ANSWER_TESTS: {
          DESCRIPTION: null,
          TITLE: null,
        },
        FIND_CONTENT: {
          DESCRIPTION: null,
          TITLE: null,
        },
        GO_TO_ORLIN: {
          DESCRIPTION: null,
          TITLE: null,
        },
        SCHEDULE_SESSION: {
          DESCRIPTION: null,
          TITLE: null,
        },
      },
      RECOMMENDED: null,
      SUBTITLE: null,
      TITLE: null,
    },
    TRIAGE: {
      COORDINATED_CARE: {
        CHECKLIST: {
          ONE: null,
          TWO: null,
        },
        SUBTITLE: null,
        TITLE: null,
      },
      POPULATION_MAPPING: {
        CHECKLIST: {
          ONE: null,
        },
        SUBTITLE: null,
        TITLE: null,
      },
    },
    WELCOME: {
      CHECKLIST: {
        ONE: null,
        THREE: null,
        TWO: null,
      },
      COORDINATED_CARE: {
        CHECKLIST: {
          ONE: null,
          TWO: null,
        },
        SUBTITLE: null,
        TITLE: null,
      },
      SUBTITLE: null,
      TITLE: null,
    },
  },
};
