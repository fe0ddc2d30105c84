export const SURVEYS = {
  HEADER_TITLE: null,
  MENU_TITLE: null,
  TITLES: {
    WELLBEING_INDEX: null,
  },
};
