import { decorationLine } from 'mobile-ui/typography/decorationLine';
import type { FontWeight } from 'mobile-ui/typography/fontFace';
import { getFontFamily } from 'mobile-ui/typography/themed/getFontFamily';
import { withAnnouncement } from 'mobile-ui/typography/withAnnouncement';
import { Text, type TextProps, type TextStyle } from 'react-native';
import { baseTokens } from './tokens/baseTokens';
import { type CorvelColor, resolveColor } from './tokens/resolveColor';
import { type ISpacingProps, spacingStyle } from './tokens/spacingStyle';

const { fontSizes, fontWeights, lineHeights } = baseTokens.typography;

export interface IThemedTextProps extends TextProps, ISpacingProps {
  color?: CorvelColor;
  fontSize?: keyof typeof fontSizes;
  lineHeight?: keyof typeof lineHeights;
  fontWeight?: keyof typeof fontWeights;
  medium?: boolean;
  semibold?: boolean;
  bold?: boolean;
  italic?: boolean;
  underline?: boolean;
  strikeThrough?: boolean;
  textAlign?: TextStyle['textAlign'];
}

interface ITextLook {
  color: string;
  fontFamily: string;
  fontSize: number;
  fontWeight: FontWeight;
  lineHeight: number;
}

/** What `Text` and `Heading` share: a theme's look with the caller's wishes over it. */
export function ThemedText({
  look,
  color,
  fontSize,
  lineHeight,
  fontWeight,
  medium,
  semibold,
  bold,
  italic,
  underline,
  strikeThrough,
  textAlign,
  m,
  mt,
  mb,
  p,
  style,
  ...textProps
}: IThemedTextProps & { look: ITextLook }) {
  const size = fontSize ? fontSizes[fontSize] : look.fontSize;
  const weightName = fontWeight || (bold && 'bold') || (semibold && 'semibold') || (medium && 'medium');

  const computed: TextStyle = {
    color: resolveColor(color ?? look.color),
    fontSize: size,
    lineHeight: Math.round(size * (lineHeight ? lineHeights[lineHeight] : look.lineHeight)),
    fontFamily: getFontFamily(look.fontFamily, weightName ? fontWeights[weightName] : look.fontWeight, italic),
    textDecorationLine: decorationLine(underline, strikeThrough),
    textAlign,
  };
  return withAnnouncement(<Text {...textProps} style={[computed, spacingStyle({ m, mt, mb, p }), style]} />);
}
