export const DATA_SESSION_INSIGHTS = {
  REASONS: {
    TITLE: null,
    SUBTITLE: null,
    SEARCH_PLACEHOLDER: null,
    DATE_DAY_FORMAT: null,
    DATE_DAY_END_FORMAT: null,
    SESSION_DATE: null,
    EMPTY: {
      TITLE: null,
      SUBTITLE: null,
    },
    ERROR: {
      TITLE: null,
      SUBTITLE: null,
    },
    SELECTED_THEME: null,
  },
  RATING: {
    SLIDE_LEFT_LABEL: null,
    SLIDE_RIGHT_LABEL: null,
    TEXT_MANY_SELECTED_REASONS: null,
    TEXT_ONE_SELECTED_REASON: null,
  },
  SCHEDULE_NEXT_SESSION: {
    TITLE: null,
    SUBTITLE: null,
  },
  LAST_SESSION: {
    TITLE: null,
    BODY: null,
    PRIMARY_BUTTON_TEXT: null,
    RATING_NOT_SELECTED: null,
    FETCH_FAILURE: null,
    SEND_FAILURE: null,
  },
};
