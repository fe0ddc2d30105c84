export const ACTION_FEEDBACK = {
  NO_INTERNET_CONNECTION: {
    BODY: null,
    BUTTON: null,
    TITLE: null,
  },
};
