export const POST_SESSION_RATING = {
  ERROR: {
    SUBTITLE: null,
    SUBTITLE_LITE: null,
    TITLE: null,
    TITLE_LITE: null,
  },
  FIRST_SESSION: {
    TITLE: null,
  },
  NEXT_SESSION: {
    TITLE: null,
  },
  OTHER_REASON_COMMENT: {
    INPUT_PLACEHOLDER: null,
    SEND: null,
    TITLE: null,
  },
  PRIVACY_NOTICE: null,
  PUBLIC_RATING: {
    INPUT_PLACEHOLDER: {
      GOOD: null,
      HELPER: null,
      LOVED: null,
    },
    RATE_LATER: null,
    SEND: null,
    SUBTITLE: null,
    TITLE: null,
  },
  RECURRING_SCHEDULE: {
    RATING_THANKS: null,
    SCHEDULE_OTHER_TIME: null,
  },
  RESCHEDULE: {
    BUTTON: null,
    RATING_THANKS: null,
    SUBTITLE: null,
    TITLE: null,
  },
  THANKS_RATING: {
    CLOSE: null,
    FIND_SPECIALISTS: null,
    ORLIN_RECOMMENDED: null,
    SCHEDULE_NEXT_SESSION: null,
    SEARCH_OTHER_SPECIALISTS: null,
    TITLE: null,
  },
};
