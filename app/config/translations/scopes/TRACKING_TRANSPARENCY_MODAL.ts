export const TRACKING_TRANSPARENCY_MODAL = {
  BODY: null,
  BUTTON: null,
  PRIVACY_BUTTON: null,
  TITLE: null,
};
