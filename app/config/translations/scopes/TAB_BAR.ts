export const TAB_BAR = {
  CHAT: null,
  HOME: null,
  ORLIN: null,
  PROFILE: null,
  SEARCH: null,
};
