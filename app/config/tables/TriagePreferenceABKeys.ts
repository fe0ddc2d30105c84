export const TriagePreferenceABKeys = {
  key: 'TRIAGE_ONBOARD_PREFERENCE_TEST_AB' as const,
  variants: { control: 'context-flow', A: 'professional-search' },
};
