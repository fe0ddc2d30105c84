export const SOS = {
  BUTTON_LABEL: null,
  BUTTON_TALK_TO_US_LABEL: null,
  ERROR: {
    BUTTON_LABEL: null,
    BUTTON_SUPPORT_LABEL: null,
    ITEMS: {
      FIRST: null,
      SECOND: null,
    },
  },
  HEADER: {
    ERROR: {
      SUBTITLE: null,
      TITLE: null,
    },
    HOME: {
      SUBTITLE: null,
      TITLE: null,
    },
    SUCCESS: {
      SUBTITLE: null,
      TITLE: null,
    },
    SUPPORT: {
      SUBTITLE: null,
      TITLE: null,
    },
  },
  ITEMS: {
    FIRST: null,
    SECOND: null,
  },
  LOADING_LABEL: null,
  NAV_TITLE: null,
  VIDEO_CONFERENCE: {
    CLOSE_CONFIRM: {
      MESSAGE: null,
      NO: null,
      TITLE: null,
      YES: null,
    },
    CONFIRM_FEEDBACK: null,
    NAV_TITLE: null,
  },
};
