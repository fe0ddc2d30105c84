import { baseTokens } from 'mobile-ui/corvel/tokens/baseTokens';

const { animation, color, radii, shadow, spacing } = baseTokens;

export const toastTheme = {
  containerHeight: spacing.lg,
  containerMarginTop: spacing.xxxs,
  alertContainer: { left: spacing.xxxs, right: spacing.xxxs },
  animation: { duration: animation.durations.medium, easing: animation.easing.standard },
  displayDuration: 5000,
  spaceBetween: spacing.nano,
};

const bubble = color.neutral.dark[300];

export const popoverTheme = {
  style: {
    backgroundColor: bubble,
    borderRadius: radii.md,
    paddingVertical: spacing.quark,
    paddingHorizontal: 12,
    boxShadow: shadow[300],
    maxWidth: 264,
  },
  arrow: {
    style: { width: 10, height: 10, borderRadius: 2, backgroundColor: bubble, transform: [{ rotate: '45deg' }] },
  },
  spaceToStartAnimation: spacing.quark,
  backdropColor: 'transparent',
  text: { textSize: 'sm' as const },
  animation: { duration: animation.durations.fast, easing: animation.easing.standard },
};
