import { useIsFocused, useNavigationState, useRoute } from '@react-navigation/native';
import { useMiniPlayerRoom } from 'app/components/content/useMiniPlayerRoom';
import { coveredLayerProps } from 'mobile-ui/nav-bar/coveredLayerProps';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/** A tab that was left stays mounted behind the others, where a browser would still give it the keyboard's focus. */
export function TabScene({ children }: PropsWithChildren) {
  const { key } = useRoute();
  const isSelected = useNavigationState(({ routes, index }) => routes[index]?.key === key);
  // The selector misses a change of tab that comes through the parent's parameters; the focus does not.
  const isFocused = useIsFocused();
  const paddingBottom = useMiniPlayerRoom();
  return (
    <View style={[styles.scene, { paddingBottom }]} {...(!isSelected && !isFocused && coveredLayerProps)}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ scene: { flex: 1 } });
