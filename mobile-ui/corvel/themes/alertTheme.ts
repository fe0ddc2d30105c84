import { baseTokens } from 'mobile-ui/corvel/tokens/baseTokens';

const { color, opacity, radii, spacing, typography } = baseTokens;
const { neutral, positive, warning, negative } = color.feedback;
const ink = color.neutral.dark[400];

export const alertTheme = {
  base: {
    base: {
      border: { color: 'transparent', radius: radii.sm, width: 0 },
      opacity: opacity.full,
      padding: { horizontal: 12, vertical: 12 },
      backgroundColor: neutral[100],
      icon: { color: neutral.pure, size: 'md', margin: { top: spacing.quark, right: 11 } },
      title: { textSize: 'md', color: ink, fontWeight: typography.fontWeights.semibold },
      body: { textSize: 'sm', color: ink, fontWeight: typography.fontWeights.regular, margin: { top: spacing.nano } },
      close: { name: 'close', color: ink, size: 20, margin: { left: spacing.nano } },
    },
    info: { backgroundColor: neutral[100], icon: { name: 'info-circle', color: neutral.pure } },
    success: { backgroundColor: positive[100], icon: { name: 'check-circle', color: positive.pure } },
    warning: { backgroundColor: warning[100], icon: { name: 'exclamation-circle', color: warning.pure } },
    danger: { backgroundColor: negative[100], icon: { name: 'exclamation-triangle', color: negative.pure } },
  },
  full: {},
  titleOnly: {
    base: {
      padding: { horizontal: 13.5, bottom: 13.5, top: 15.5 },
      icon: { margin: { top: -2, right: 11 } },
      title: { textSize: 'sm', color: ink, fontWeight: typography.fontWeights.semibold },
      close: { name: 'close', size: 20, margin: { left: spacing.nano } },
    },
  },
} as const;
