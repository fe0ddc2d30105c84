export const PELLIX_BOT = {
  ERROR: {
    MESSAGE: null,
    TITLE: null,
  },
};
