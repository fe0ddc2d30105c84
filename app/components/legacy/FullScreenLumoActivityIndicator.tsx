import { hexToRGBA } from 'mobile-ui/colors/hexToRGBA';
import { DEFAULT_THEME } from 'mobile-ui/legacy/DEFAULT_THEME';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LumoActivityIndicator } from './LumoActivityIndicator';

interface IFullScreenLumoActivityIndicatorProps {
  isLoading?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
}

/** Covers its parent and takes every touch while it loads. */
export function FullScreenLumoActivityIndicator({ isLoading, containerStyles }: IFullScreenLumoActivityIndicatorProps) {
  if (!isLoading) return null;
  return (
    <View style={[styles.veil, containerStyles]} onStartShouldSetResponder={() => true}>
      <LumoActivityIndicator style={styles.spinner} />
    </View>
  );
}

const styles = StyleSheet.create({
  veil: {
    position: 'absolute',
    inset: 0,
    zIndex: 999,
    backgroundColor: hexToRGBA(DEFAULT_THEME.Surface.shadow.values[1], 0.5),
  },
  spinner: { flex: 1 },
});
