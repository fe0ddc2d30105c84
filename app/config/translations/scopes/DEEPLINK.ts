export const DEEPLINK = {
  CLIPBOARD: {
    BODY: null,
    BODY_WITH_TITLE: null,
  },
  COULD_NOT_BE_OPENED: null,
  FAILED_OPENING: null,
  OPEN_ERROR: {
    BODY: null,
    BUTTON: null,
    TITLE: null,
  },
};
