/*
 * Gathers the raw design values that themes and style helpers draw on. `resolveColor` walks
 * `color` by a dotted path and `spacingStyle` looks up `spacing` by name, so the keys here are
 * also the names that callers write, and renaming one breaks them.
 */
import { LightThemeColors } from 'mobile-ui/colors/Color';
import { hexToRGBA } from 'mobile-ui/colors/hexToRGBA';
import { MIN_TOUCH_SIZE } from 'mobile-ui/touchable/MIN_TOUCH_SIZE';
import { fontFamily } from 'mobile-ui/typography/fontFamily';
import { baseThemeAnimation } from './baseThemeAnimation';

// The colours lean on the kit's palette, so that both families sit well on one screen.
const { Majorelle, Grays, Bittersweet, DarkTurquoise, CyberYellow, Semantic } = LightThemeColors;

/**
 * Steps do not carry the palette's numbers: brand 300 is Majorelle 400, and `pure`, Majorelle 500,
 * lies between brand 300 and 400. Scales may have gaps: `feedback.neutral` has no 400, so that
 * path is no `ColorPath`, and `resolveColor` would hand its text back unchanged. Leaves under
 * `color` must be strings, as the path type descends into anything else. Line heights are factors,
 * so size `xs` with height `xs` gives 16 × 1.3 = 20.8.
 */
export const baseTokens = {
  color: {
    brand: {
      100: Majorelle[100],
      200: Majorelle[200],
      300: Majorelle[400],
      400: Majorelle[600],
      500: Majorelle[700],
      pure: Majorelle[500],
    },
    neutral: {
      white: Grays[0],
      black: Grays[1100],
      hidden: 'transparent',
      light: { 100: Grays[200], 200: Grays[300], 300: Grays[400], 400: Grays[700] },
      dark: { 100: Grays[800], 200: '#666E76', 300: Grays[900], 400: Grays[1000] },
    },
    feedback: {
      neutral: { 100: '#E3F4FA', pure: DarkTurquoise[700] },
      positive: { 100: '#E1F7EC', 400: '#0B5D3B', pure: '#14804F' },
      warning: { 100: '#FFF4D6', 400: CyberYellow[900], pure: '#A86A00' },
      negative: { 100: '#FFEBE6', 400: Bittersweet[800], pure: Semantic.Danger },
    },
    complementary: { colorLike: { 400: '#14804F', 500: '#107044' } },
  },
  opacity: { full: 1, 700: 0.72, 500: 0.48 },
  radii: { sm: 6, md: 8, circular: 999 },
  size: { touchTarget: MIN_TOUCH_SIZE },
  border: { sm: 1, md: 2 },
  spacing: { quark: 4, nano: 8, xxxs: 16, xxs: 24, xs: 32, sm: 40, md: 48, lg: 56 },
  shadow: { 300: `0 4px 16px ${hexToRGBA(Grays[1100], 0.14)}` },
  typography: {
    families: { body: fontFamily, heading: fontFamily },
    fontSizes: {
      '4xs': 10,
      '3xs': 12,
      '2xs': 14,
      xs: 16,
      sm: 18,
      md: 20,
      lg: 24,
      xl: 32,
      '2xl': 40,
      '3xl': 48,
      '4xl': 60,
    },
    /** Times the font size. */
    lineHeights: { '2xs': 1.15, xs: 1.3, sm: 1.35, md: 1.4 },
    fontWeights: { regular: '400', medium: '500', semibold: '600', bold: '700' } as const,
  },
  animation: baseThemeAnimation,
};
