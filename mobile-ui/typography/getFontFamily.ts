import { type Calibre, fontFace } from './fontFace';
import { fontFamily } from './fontFamily';

const CALIBRES: Record<string, Calibre> = {
  300: 'Light',
  400: 'Regular',
  regular: 'Regular',
  600: 'SemiBold',
  700: 'Bold',
  bold: 'Bold',
};

/** The face to name in a style sheet. Any weight that the table lacks is Medium. */
export function getFontFamily({ weight, italic = false }: { weight?: number | string; italic?: boolean } = {}): string {
  return fontFace(fontFamily, CALIBRES[weight || 400] ?? 'Medium', italic);
}
