import { oppositeMode } from 'mobile-ui/theme/oppositeMode';
import { useTheme } from 'mobile-ui/theme/useTheme';
import type { ColorModeSet, ITextConfigColorVariation } from 'mobile-ui/types';
import { memo, type Ref } from 'react';
import { Animated, type TextProps as NativeTextProps, Text, type TextStyle } from 'react-native';
import { decorationLine } from './decorationLine';
import type { FontWeight } from './fontFace';
import { getFontFamily } from './themed/getFontFamily';

export type TextThemeVariation = ITextConfigColorVariation;
export type ITextDecorationStyle = NonNullable<TextStyle['textDecorationStyle']>;
export type ITextTransform = NonNullable<TextStyle['textTransform']>;

export interface TextProps extends Omit<NativeTextProps, 'style'> {
  size?: number;
  /** Line height. */
  height?: number;
  weight?: FontWeight;
  color?: string | ColorModeSet;
  /** Takes the colours of the opposite mode. */
  inverted?: boolean;
  variation?: TextThemeVariation;
  /** Only greys the text: it still reports presses. */
  disabled?: boolean;
  strong?: boolean;
  italic?: boolean;
  underline?: boolean;
  strike?: boolean;
  decorationStyle?: ITextDecorationStyle;
  transform?: ITextTransform;
  align?: TextStyle['textAlign'];
  /** Needed when `style` holds animated values. */
  animated?: boolean;
  style?: Animated.AnimatedProps<NativeTextProps>['style'];
  ref?: Ref<Text>;
}

export const TextBase = memo(function TextBase({
  size,
  height,
  weight,
  color,
  inverted = false,
  variation = 'default',
  disabled,
  strong,
  italic,
  underline,
  strike,
  decorationStyle = 'solid',
  transform = 'none',
  align = 'auto',
  animated = false,
  testID = 'base-text',
  style,
  ...textProps
}: TextProps) {
  const { mode, typography, textColors, invertedTextColors } = useTheme();
  const ownColor = typeof color === 'object' ? color[inverted ? oppositeMode(mode) : mode] : color;
  const themeColor = (inverted ? invertedTextColors : textColors)[disabled ? 'disabled' : variation];
  const fontWeight = strong ? '700' : weight;

  const computed: TextStyle = {
    fontSize: size,
    lineHeight: height,
    fontWeight,
    color: ownColor || themeColor,
    textDecorationStyle: decorationStyle,
    fontStyle: italic ? 'italic' : 'normal',
    textTransform: transform,
    textDecorationLine: decorationLine(underline, strike),
    textAlign: align,
    fontFamily: getFontFamily(typography.family, fontWeight, italic),
  };

  const Component = animated ? Animated.Text : Text;
  return <Component {...textProps} testID={testID} style={[computed, style as NativeTextProps['style']]} />;
});
