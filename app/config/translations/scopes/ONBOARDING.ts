export const ONBOARDING = {
  FEATURES: {
    BUTTON_NEXT: null,
  },
};
