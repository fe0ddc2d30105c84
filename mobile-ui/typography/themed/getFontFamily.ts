import { type Calibre, type FontWeight, fontFace } from 'mobile-ui/typography/fontFace';

const CALIBRES: Record<string, Calibre> = {
  100: 'Light',
  200: 'Light',
  300: 'Light',
  400: 'Regular',
  normal: 'Regular',
  600: 'SemiBold',
  700: 'Bold',
  800: 'Bold',
  900: 'Bold',
  bold: 'Bold',
};

/** The face of a theme's family for a `fontWeight`. Any weight that the table lacks is Medium. */
export function getFontFamily(family: string, weight: FontWeight = '400', italic = false): string {
  return fontFace(family, CALIBRES[weight] ?? 'Medium', italic);
}
