import { unit } from 'mobile-ui/grid/unit';
import { View } from 'react-native';

interface ISeparatorProps {
  orientation?: 'vertical' | 'horizontal';
  size?: number;
}

export function Separator({ orientation = 'vertical', size = unit(1) }: ISeparatorProps) {
  return <View style={orientation === 'vertical' ? { height: size } : { width: size }} />;
}
