import { baseTokens } from 'mobile-ui/corvel/tokens/baseTokens';
import type { ButtonLayers, IButtonLook, IButtonTheme } from './IButtonTheme';
import { layered } from './layered';

const { color, opacity, radii, spacing, typography } = baseTokens;
const { brand, neutral } = color;

const filled = (fill: string) => ({ backgroundColor: fill, border: { color: fill } });
const inked = (ink: string) => ({ icon: { color: ink }, text: { color: ink }, spinner: { color: ink } });
const dimmed = { loading: { opacity: opacity[700] }, disabled: { opacity: opacity[500] } };

function unfilled(borderColor: string): ButtonLayers {
  return {
    base: {
      backgroundColor: 'transparent',
      color: brand.pure,
      border: { color: borderColor, width: 1, radius: radii.sm },
      ...inked(brand.pure),
    },
    active: { ...filled(brand[100]), color: brand.pure },
    focus: { border: { width: 2 } },
    ...dimmed,
  };
}

const common: IButtonLook = {
  backgroundColor: brand.pure,
  color: neutral.white,
  opacity: opacity.full,
  border: { color: brand.pure, width: 1, radius: radii.md },
  icon: { name: 'accessible', size: 'md', color: neutral.light[100] },
  spinner: { size: 'small' },
};

function variantsOver(base: IButtonLook) {
  return {
    base: {
      base,
      active: { ...filled(brand[100]), color: brand.pure, ...inked(brand.pure) },
      focus: { border: { color: brand[400], width: 2 } },
      ...dimmed,
    },
    solid: { base: { spinner: { color: neutral.light[100] } } },
    outline: unfilled(brand.pure),
    ghost: unfilled('transparent'),
  };
}

export const buttonTheme: IButtonTheme<'sm' | 'md' | 'lg'> = {
  variants: variantsOver(
    layered(common, {
      icon: { margin: { left: spacing.quark } },
      text: { textSize: 'sm', fontWeight: typography.fontWeights.regular, color: neutral.light[100] },
      spinner: { margin: { left: spacing.nano } },
    }),
  ),
  sizes: {
    sm: {
      height: 32,
      padding: { horizontal: 12, vertical: 8.5, top: 11.5 },
      icon: { size: 'sm', margin: { top: -4 } },
      text: { textSize: '2xs' },
    },
    md: {
      height: 40,
      padding: { horizontal: 12, vertical: 11, top: 12 },
      icon: { size: 'sm', margin: { top: -2 } },
      text: { textSize: 'xs' },
    },
    lg: { height: 48, padding: { horizontal: 12, vertical: 12 }, icon: { size: 'md' }, text: { textSize: 'md' } },
  },
};

const square = (side: number) => ({ width: side, height: side, border: { radius: radii.sm } });

export const iconButtonTheme: IButtonTheme<'xs' | 'sm' | 'md' | 'lg'> = {
  variants: variantsOver(common),
  sizes: {
    xs: { ...square(spacing.xxs), icon: { size: 'sm' } },
    sm: square(spacing.xs),
    md: square(spacing.sm),
    lg: square(spacing.md),
  },
};

const darkActive = { ...filled(brand[300]), ...inked(neutral.white) };

export const darkButtonTheme = {
  variants: {
    base: {
      base: { ...filled(neutral.white), ...inked(brand.pure) },
      active: { ...darkActive, spinner: { color: brand.pure } },
      focus: { border: { color: brand[200], width: 2 } },
    },
    solid: { base: { spinner: { color: brand.pure } } },
    outline: { base: { border: { color: neutral.white }, ...inked(neutral.white) }, active: darkActive },
    ghost: { base: { ...filled('transparent'), ...inked(neutral.white) }, active: darkActive },
  },
};
