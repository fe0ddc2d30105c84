export const EMPTY_STATE = {
  MESSAGE: null,
  RETRY_LABEL: null,
  TITLE: null,
};
