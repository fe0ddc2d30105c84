export const MEDICAL_REFERRAL = {
  MODAL: {
    BUTTON: null,
    CARD: {
      SUBTITLE: null,
      TITLE: null,
    },
    FOOTER: {
      SUBTEXT: null,
      TEXT: null,
    },
    HOW: {
      STEPS: {
        FOUR: null,
        ONE: null,
        THREE: null,
        TWO: null,
      },
      TITLE: null,
    },
    TEXT: null,
    TITLE: null,
    WHY: {
      TEXT: null,
      TITLE: null,
    },
  },
};
