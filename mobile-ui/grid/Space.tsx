/*
 * Takes up a fixed size in one direction and the full extent in the other.
 */
import { View, type ViewStyle } from 'react-native';

interface ISpaceProps extends Omit<ViewStyle, 'direction'> {
  size: number;
  direction?: 'vertical' | 'horizontal';
}

/** An empty gap; with a `backgroundColor`, a divider. */
export function Space({ size, direction = 'vertical', ...style }: ISpaceProps) {
  const extent: ViewStyle =
    direction === 'vertical' ? { height: size, width: '100%' } : { width: size, height: '100%' };
  // The style comes last, so a width or height passed in wins.
  return <View style={[extent, style]} />;
}
