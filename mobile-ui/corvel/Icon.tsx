import { Glyph } from 'mobile-ui/icons/Glyph';
import type { StyleProp, TextStyle } from 'react-native';
import { type GlyphName, iconMap } from './icon/iconMap';
import type { IconSize } from './themes/typographyThemes';
import { type CorvelColor, resolveColor } from './tokens/resolveColor';
import { useColorMode } from './useColorMode';
import { useComponentTheme } from './useComponentTheme';

interface IIconProps {
  name: GlyphName;
  size?: IconSize | number;
  color?: CorvelColor;
  inverted?: boolean;
  style?: StyleProp<TextStyle>;
  testID?: string;
}

export function Icon({ name, size = 'md', color, inverted, ...glyphProps }: IIconProps) {
  const { sizes } = useComponentTheme('Icon', useColorMode(inverted));
  return (
    <Glyph
      {...glyphProps}
      font={sizes.base.fontFamily}
      character={iconMap[name]}
      size={typeof size === 'number' ? size : sizes[size].fontSize}
      color={resolveColor(color ?? sizes.base.color)}
    />
  );
}
