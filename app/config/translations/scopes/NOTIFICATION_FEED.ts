export const NOTIFICATION_FEED = {
  EMPTY_STATE: null,
  HEADER_TITLE: null,
  MORE_OPTIONS: {
    CANCEL: null,
    DELETE: null,
  },
  RELATIVE_TIME: null,
  SETTINGS_BUTTON: null,
  TOOLTIP: null,
};
