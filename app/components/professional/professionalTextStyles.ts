import { DARKEST_COLOR_SWATCH } from 'mobile-ui/legacy/legacyPalette';
import { getFontFamily } from 'mobile-ui/typography/getFontFamily';
import type { TextStyle } from 'react-native';

const [darkest, dark] = DARKEST_COLOR_SWATCH.GRADIENT;

export const titleStyle: TextStyle = { fontSize: 24, fontFamily: getFontFamily({ weight: 600 }), color: darkest };

export const bodyTextStyle: TextStyle = { fontSize: 14, lineHeight: 22, fontFamily: getFontFamily(), color: dark };

export const mediumTextStyle: TextStyle = {
  fontSize: 16,
  lineHeight: 24,
  fontFamily: getFontFamily({ weight: 500 }),
  color: dark,
};
