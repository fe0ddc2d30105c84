import { LinearGradient } from 'expo-linear-gradient';
import { defaultTheme } from 'mobile-ui/colors/defaultTheme';
import type { StyleProp, ViewStyle } from 'react-native';

export interface IPlaceholderShapeProps {
  /** From left to right. */
  colors?: readonly [string, string];
  style?: StyleProp<ViewStyle>;
}

const theme = defaultTheme();
const GRAYS = [theme.disabled.light, theme.background.support] as const;
const LEFT = { x: 0, y: 0 };
const RIGHT = { x: 1, y: 0 };

export function PlaceholderShape({ colors = GRAYS, style }: IPlaceholderShapeProps) {
  return <LinearGradient colors={colors} start={LEFT} end={RIGHT} style={style} />;
}
