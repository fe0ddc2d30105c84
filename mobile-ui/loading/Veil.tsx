import { unit } from 'mobile-ui/grid/unit';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface IVeilProps {
  /** Gives the veil its colour. */
  style: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

/** Covers its parent, takes the touches meant for what lies under it, and centres its children. */
export function Veil({ style, testID, children }: IVeilProps) {
  return (
    <View style={styles.layer} testID={testID} onStartShouldSetResponder={() => true}>
      <View style={[styles.cloth, style]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Android draws raised cards over any z-index, so the layer is raised too. Without a fill it casts no shadow.
  layer: { position: 'absolute', inset: 0, zIndex: 9999, elevation: unit(4) },
  cloth: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
