export const OrlinWidgetIntentTestABKeys = {
  key: 'ORLIN_WIDGET_INTENT_TEST_AB' as const,
  variants: { control: 'default', A: 'IntSon', B: 'TepIde', C: 'RecMed', D: 'DicAns' },
};
