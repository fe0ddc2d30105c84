import type { FontWeight } from 'mobile-ui/typography/fontFace';
import { getFontFamily } from 'mobile-ui/typography/themed/getFontFamily';
import { useTypography } from './useTypography';

export function useThemeFontFamily(weight?: FontWeight, italic?: boolean): string {
  return getFontFamily(useTypography().family, weight, italic);
}
