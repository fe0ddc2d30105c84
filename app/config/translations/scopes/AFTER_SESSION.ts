export const AFTER_SESSION = {
  BOOK_SESSION: {
    DEFAULT_CTA: {
      TITLE: null,
      SUBTITLE: null,
    },
    DISCOUNT_CTA: {
      TITLE: null,
      SUBTITLE: null,
    },
    B2B_CTA: {
      SUBTITLE: null,
    },
    NO_TIME_CTA: {
      TITLE: null,
      SUBTITLE: null,
    },
    MORE_SCHEDULE_BUTTON: null,
    DATE_FORMAT: null,
    WIPE_WEEKDAY_SUFFIX: null,
  },
  TRACK_MOOD: {
    TITLE: null,
    SUBTITLE: null,
    BUTTON: null,
  },
};
