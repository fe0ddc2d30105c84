import { baseTokens } from 'mobile-ui/corvel/tokens/baseTokens';

const { color, typography } = baseTokens;
const { families, fontSizes, fontWeights, lineHeights } = typography;

function text(fontSize: number, lineHeight = lineHeights.md) {
  return { fontSize, lineHeight, fontWeight: fontWeights.regular, fontFamily: families.body };
}

function heading(fontSize: number) {
  return { fontSize, lineHeight: lineHeights.md, fontWeight: fontWeights.bold, fontFamily: families.heading };
}

export const textTheme = {
  color: color.neutral.black,
  sizes: {
    '2xs': text(fontSizes['4xs'], lineHeights.xs),
    xs: text(fontSizes['3xs'], lineHeights.xs),
    sm: text(fontSizes['2xs'], lineHeights.xs),
    md: text(fontSizes.xs),
    lg: text(fontSizes.sm),
    xl: text(fontSizes.md),
    '2xl': text(fontSizes.lg),
    '3xl': text(fontSizes.xl),
    '4xl': text(fontSizes['2xl']),
    '5xl': text(fontSizes['3xl']),
    '6xl': text(fontSizes['4xl']),
  },
};

export const headingTheme = {
  color: color.neutral.black,
  sizes: {
    xs: heading(fontSizes['2xs']),
    sm: heading(fontSizes.xs),
    md: heading(fontSizes.md),
    lg: heading(fontSizes.lg),
    xl: heading(fontSizes['2xl']),
    '2xl': heading(fontSizes['2xl']),
    '3xl': heading(fontSizes['3xl']),
    '4xl': heading(fontSizes['4xl']),
  },
};

export const iconTheme = {
  sizes: {
    base: { fontFamily: 'corvel-icon', color: color.neutral.dark[400], lineHeight: lineHeights.xs },
    xs: { fontSize: fontSizes['2xs'] },
    sm: { fontSize: fontSizes.xs },
    md: { fontSize: fontSizes.lg },
    lg: { fontSize: fontSizes.xl },
  },
};

export type TextSize = keyof typeof textTheme.sizes;
export type HeadingSize = keyof typeof headingTheme.sizes;
export type IconSize = Exclude<keyof typeof iconTheme.sizes, 'base'>;
