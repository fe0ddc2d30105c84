export const appointmentWidgetTestABKeys = {
  key: 'APPOINTMENT_WIDGET_TEST_AB' as const,
  variants: { control: 'search', A: 'matchmaking' },
};
