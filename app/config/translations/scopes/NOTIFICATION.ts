export const NOTIFICATION = {
  BOTTOM_SHEET: {
    ACTIONS: {
      ACTIVATE: null,
      REMINDER_LATER: null,
    },
    TITLE: null,
  },
  CHANNEL_NAME_FALLBACK: null,
  CONTROL_PANEL: {
    CHANNELS_TYPES: {
      EMAIL: null,
      PUSH: null,
    },
    INTEREST_FILTER: {
      BUTTON: null,
      SCREEN_TITLE: null,
    },
  },
  REJECTED_PERMISSION_MODAL: {
    BODY: null,
    BUTTON: null,
    TITLE: null,
  },
};
