import type { ViewStyle } from 'react-native';

export function borderStyle({ color, width, radius }: { color: string; width: number; radius: number }): ViewStyle {
  return { borderColor: color, borderWidth: width, borderRadius: radius };
}
