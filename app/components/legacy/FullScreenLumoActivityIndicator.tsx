import { hexToRGBA } from 'mobile-ui/colors/hexToRGBA';
import { DEFAULT_THEME } from 'mobile-ui/legacy/DEFAULT_THEME';
import { Veil } from 'mobile-ui/loading/Veil';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { LumoActivityIndicator } from './LumoActivityIndicator';

interface IFullScreenLumoActivityIndicatorProps {
  isLoading?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
}

/** Covers its parent and takes every touch while it loads. */
export function FullScreenLumoActivityIndicator({ isLoading, containerStyles }: IFullScreenLumoActivityIndicatorProps) {
  if (!isLoading) return null;
  return (
    <Veil style={[styles.veil, containerStyles]}>
      <LumoActivityIndicator />
    </Veil>
  );
}

const styles = StyleSheet.create({
  veil: { backgroundColor: hexToRGBA(DEFAULT_THEME.Surface.shadow.values[1], 0.5) },
});
