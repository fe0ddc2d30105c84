export const INVITE_FRIENDS = {
  TITLE: null,
  MESSAGE: null,
};
