export const ERROR_FEEDBACK = {
  MESSAGES: {
    CONNECTION: null,
    NOT_FOUND: null,
    UNKNOWN: null,
  },
};
