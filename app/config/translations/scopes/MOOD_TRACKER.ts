export const MOOD_TRACKER = {
  EMOTION_TITLE: null,
  EMOTION_TITLE_RETROACTIVE: null,
  MAKE_YOUR_NOTE: null,
  NOTE_MODAL_TITLE: null,
  SAVE: null,
  TOOLTIP: {
    ADD_RECORD_BTN: null,
    MARKDOWN: null,
    TITLE: null,
  },
  WHY_IMG_1: null,
  WHY_IMG_1_RETROACTIVE: null,
  WHY_IMG_2: null,
  WHY_IMG_2_RETROACTIVE: null,
  WHY_SIMPLE: null,
  WHY_SIMPLE_RETROACTIVE: null,
};
