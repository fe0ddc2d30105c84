export const POST_JOURNEY_RATING = {
  BAD_ANSWER: {
    REFLECTION: {
      INPUT_PLACEHOLDER: null,
    },
  },
  ERROR: {
    SUBTITLE: null,
    TITLE: null,
  },
  MODAL_HEADER: {
    TITLE: null,
  },
};
