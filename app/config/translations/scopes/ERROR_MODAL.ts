export const ERROR_MODAL = {
  ACTION: null,
  DESCRIPTION: null,
  TITLE: null,
};
