import { os } from 'app/platform/os';
import type { TextStyle } from 'react-native';

export type Calibre = 'Light' | 'Regular' | 'Medium' | 'SemiBold' | 'Bold';
export type FontWeight = NonNullable<TextStyle['fontWeight']>;

/** Each weight is a font of its own, such as "FiraSans-SemiBoldItalic". */
export function fontFace(family: string, calibre: Calibre, italic: boolean): string {
  if (!italic) return `${family}-${calibre}`;
  return calibre === 'Regular' && os.name === 'ios' ? `${family}-Italic` : `${family}-${calibre}Italic`;
}
