import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/** Fills its parent. The browser needs no root for gestures, and so the start script needs no gesture system. */
export function GestureRoot({ children }: PropsWithChildren) {
  return <View style={styles.root}>{children}</View>;
}

const styles = StyleSheet.create({ root: { flex: 1 } });
