import { useNavigationState, useRoute } from '@react-navigation/native';
import { coveredLayerProps } from 'mobile-ui/nav-bar/coveredLayerProps';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/** A tab that was left stays mounted behind the others, where a browser would still give it the keyboard's focus. */
export function TabScene({ children }: PropsWithChildren) {
  const { key } = useRoute();
  const isSelected = useNavigationState(({ routes, index }) => routes[index]?.key === key);
  return (
    <View style={styles.scene} {...(!isSelected && coveredLayerProps)}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ scene: { flex: 1 } });
