export const GUIDED_JOURNEY_START_JOURNEY_SCREEN = {
  SECOND_STAGE: {
    FIRST_FEAT: null,
    SECOND_FEAT: null,
    THIRD_FEAT: null,
  },
};
