export const MyJourneyStartButtonABKeys = {
  key: 'JOURNEY_START_BUTTON_TEST_AB' as const,
  variants: { control: 'old-button', A: 'fixed-button' },
};
