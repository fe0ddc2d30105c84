import { unit } from 'mobile-ui/grid/unit';
import { Icon, type IconProps } from 'mobile-ui/icons/Icon';

export type IEyeProps = Pick<IconProps, 'color' | 'size' | 'style' | 'testID'>;

const GLYPH_SHARE = 0.75;

export function EyeDrawing({ size = unit(4), style, ...iconProps }: IconProps) {
  return <Icon {...iconProps} size={size * GLYPH_SHARE} style={[{ width: size, height: size }, style]} />;
}
