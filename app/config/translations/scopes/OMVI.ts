export const OMVI = {
  HOME: {
    NAV_TITLE: null,
    TITLE: null,
    DESCRIPTION: null,
    MEASURE_NOW_BUTTON: null,
  },
  RESULT: {
    BY_CATEGORY: null,
    LEVEL_CATEGORY: {
      HIGH: 'Saudável',
      MEDIUM: 'Pode melhorar',
      LOW: 'Preocupante',
    },
    DETAILS: {
      UNDERSTAND: null,
      BURNOUT: {
        NAME: null,
        TITLE: null,
        INFO: 'Quanto menor, mais saudável',
        SUBTITLE: null,
        HIGH: {
          HIGHLIGHT: null,
          DESCRIPTION: null,
        },
        MEDIUM: {
          HIGHLIGHT: null,
          DESCRIPTION: null,
        },
        LOW: {
          HIGHLIGHT: null,
          DESCRIPTION: null,
        },
      },
      ADDITION_TO_WORK: {
        NAME: null,
        TITLE: null,
        SUBTITLE: null,
        INFO: 'Quanto menor, mais saudável',
        HIGH: {
          HIGHLIGHT: null,
          DESCRIPTION: null,
        },
        MEDIUM: {
          HIGHLIGHT: null,
          DESCRIPTION: null,
        },
        LOW: {
          HIGHLIGHT: null,
          DESCRIPTION: null,
        },
      },
      VOLUME_DEMAND_CONTROL: {
        NAME: null,
        TITLE: null,
        SUBTITLE: null,
        INFO: 'Quanto maior, mais saudável',
        HIGH: {
          HIGHLIGHT: null,
          DESCRIPTION: null,
        },
        MEDIUM: {
          HIGHLIGHT: null,
          DESCRIPTION: null,
        },
        LOW: {
          HIGHLIGHT: null,
          DESCRIPTION: null,
        },
      },
      RELATIONSHIP_COLLEAGUES_CHIEF: {
        NAME: null,
        TITLE: null,
        SUBTITLE: null,
        INFO: 'Quanto maior, mais saudável',
        HIGH: {
          HIGHLIGHT: null,
          DESCRIPTION: null,
        },
        MEDIUM: {
          HIGHLIGHT: null,
          DESCRIPTION: null,
        },
        LOW: {
          HIGHLIGHT: null,
          DESCRIPTION: null,
        },
      },
      WORK_ENVIRONMENT: {
        NAME: null,
        TITLE: null,
        SUBTITLE: null,
        INFO: 'Quanto menor, mais saudável',
        HIGH: {
          HIGHLIGHT: null,
          DESCRIPTION: null,
        },
        MEDIUM: {
          HIGHLIGHT: null,
          DESCRIPTION: null,
        },
        LOW: {
          HIGHLIGHT: null,
          DESCRIPTION: null,
        },
      },
    },
    SCHEDULE_SESSION: null,
    REDO_OMVI: null,
    LOADING: {
      TITLE: null,
      SUBTITLE: null,
    },
    HEADER: {
      TEXT_1: null,
    },
    RESULT_TEXT: null,
    TOTAL_LEVEL: {
      HIGH: 'Omvi Alto',
      MEDIUM: 'Omvi Médio',
      LOW: 'Omvi Baixo',
    },
    LEVEL: {
      HIGH: null,
      MEDIUM: null,
      LOW: null,
    },
    CONTENT_HEADER_CARD: {
      TITLE: null,
      DESCRIPTION: null,
    },
    SEE_FULL_REPORT_YOUR_EMAIL: null,
    RESUME: {
      LOW: null,
      MEDIUM: null,
      HIGH: null,
    },
    AVERAGE_LEVEL: {
      LOW: 'Seu nível de {{facet}} está menos saudável comparado a média dos usuários Velmori',
      HIGH: 'Seu nível de {{facet}} está mais saudável comparado a média dos usuários Velmori',
      MEDIUM: 'Seu nível de {{facet}} está na média dos usuários Velmori',
    },
  },
  MICRO_FACET: {
    BURNOUT: 'Exaustão',
    ADDITIONTOWORK: 'Preocupação constante',
    DEMAND: 'Volume de demanda',
    CONTROL: 'Autonomia e Participação',
    ROLE: 'Clareza das responsabilidades',
    CHIEF: 'Relacionamento com Líderes',
    COLLEAGUES: 'Relacionamento com colegas',
    ABUSE: 'Conflitos',
    WORKENVIRONMENT: 'Desconectar do trabalho',
  },
  MY_JOURNEY_OMVI: {
    OLD_TEXTS: {
      TITLE: null,
      SUBTITLE: null,
      SCHEDULE_CONTENT1: null,
      SCHEDULE_CONTENT2: null,
      CONVERSATION_CONTENT1: null,
      CONVERSATION_CONTENT2: null,
      SOUNDTRACK_CONTENT1: null,
      SOUNDTRACK_CONTENT2: null,
    },
    TITLE: null,
    SUBTITLES: {
      BOLD: null,
      NORMAL: null,
    },
    SCHEDULE_CONTENT1: null,
    SCHEDULE_CONTENT2: null,
    TRACK_PROGRESS1: null,
    TRACK_PROGRESS2: null,
    SOUNDTRACK_CONTENT1: null,
    SOUNDTRACK_CONTENT2: null,
    BUTTON_START_MY_JOURNEY: null,
    BUTTON_CONTINUE_MY_JOURNEY: null,
    MODAL: {
      TITLE: null,
      SUBTITLE: null,
      BUTTON_CONTINUE_CURRENT_JOURNEY: null,
      BUTTON_START_NEW_JOURNEY: null,
    },
    ERROR: {
      TITLE: null,
      SUBTITLE: null,
      BUTTON: null,
    },
    LOADING: {
      TITLE: null,
      BODY: null,
      TEXT_1: null,
      TEXT_2: null,
      TEXT_3: null,
    },
  },
};
