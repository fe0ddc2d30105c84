export const ERROR_STATE = {
  MESSAGE: null,
  RETRY_LABEL: null,
  TITLE: null,
};
