import { Icon } from 'mobile-ui/corvel/Icon';
import { View } from 'react-native';
import type { IDrawingProps } from './IDrawingProps';
import { navIcons } from './navIcons';

export function HeartFillIcon({ width = navIcons.svgIconSize, color, style }: IDrawingProps) {
  return (
    <View style={style}>
      <Icon name="heart-fill" size={width} color={color} />
    </View>
  );
}
