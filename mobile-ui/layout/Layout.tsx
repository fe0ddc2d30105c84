import { Color } from 'mobile-ui/colors/Color';
import type { ComponentProps } from 'react';
import { Animated, StyleSheet } from 'react-native';

export function Layout({ style, children }: Pick<ComponentProps<typeof Animated.View>, 'style' | 'children'>) {
  return <Animated.View style={[styles.layout, style]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({ layout: { flex: 1, backgroundColor: Color.White } });
