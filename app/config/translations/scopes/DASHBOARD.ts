export const DASHBOARD = {
  HEADER: {
    AFTERNOON_GREETING: null,
    EVENING_GREETING: null,
    MORNING_GREETING: null,
    USER_NAME: null,
  },
  WIDGETS: {
    ACTIVATE_RECURRENCE: {
      SUBTITLE: null,
      TITLE: null,
    },
    CONTINUITY_PLAN: {
      SUBTITLE: null,
      TITLE: null,
    },
    CREATE_JOURNEY: {
      BUTTON: null,
      SUBTITLE: null,
      TITLE: null,
    },
    DAILY_TIPS: {
      BUTTON_TEXT: null,
      LINK_TITLE: null,
      NAV_TITLE: null,
    },
    FEEDBACK_BANNER: {
      DESCRIPTION: null,
      LINK_TITLE: null,
      SURVEY: {
        NAV_TITLE: 'Sua opinião',
      },
    },
    ILLUSTRATION_CARD: {
      ACCESSIBILITY_LABEL: null,
    },
    MOODTRACKER: {
      BUTTON_TEXT: null,
      LINK_TITLE: null,
    },
    MOODTRACKER_HISTORY: {
      LINK_TITLE: null,
      REGISTER_NOW: null,
      SUBTITLE: null,
    },
    OMVI: {
      LINK_TITLE: null,
    },
    ONLINE_SESSION: {
      SUBTITLE: null,
      TITLE: null,
    },
    ORLIN: {
      VARIANT_A: {
        TITLE: null,
      },
      VARIANT_B: {
        TITLE: null,
      },
      VARIANT_C: {
        RIGHT_SUB_TITLE: null,
        TITLE: null,
      },
      VARIANT_D: {
        TITLE: null,
      },
      VARIANT_DEFAULT: {
        SUB_TITLE: null,
        TITLE: null,
      },
      VARIANT_SUB_TITLE: {
        LEFT: null,
        MIDDLE: null,
        RIGHT: null,
      },
    },
    POPULATION_MAPPING: {
      FIRST_TITLE: null,
      NEXT_TITLE: null,
      SUBTITLE: null,
    },
    RECURRING_SCHEDULE: {
      DESCRIPTION: null,
      LINK_TITLE: null,
      SURVEY: {
        NAV_TITLE: 'Sessões recorrentes',
      },
    },
    SESSION_INVITE: {
      CTA: null,
      GREETING: null,
      MESSAGE: null,
      SUBTITLE: null,
      TITLE: null,
    },
    SHORTCUTS: {
      ACCESSIBILITY_LABEL: null,
    },
  },
};
