export const APP_UPDATE = {
  TITLE: null,
  MESSAGE: null,
  BUTTON_UPDATE: null,
};
