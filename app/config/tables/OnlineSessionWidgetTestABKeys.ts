export const OnlineSessionWidgetTestABKeys = {
  key: 'ONLINE_SESSION_WIDGET_TEST_AB' as const,
  variants: { control: 'search', A: 'orlin' },
};
