import { useTransitionTo } from 'mobile-ui/animation/useTransitionTo';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { checkoutTranslation } from '../checkoutTranslation';

const GLIDE = { duration: 300, easing: Easing.bezier(0.14, 1, 0.51, 1), useNativeDriver: false };

export function ProgressBar({ steps, current, testID }: { steps: number; current: number; testID?: string }) {
  const width = useTransitionTo(current / steps, GLIDE).interpolate({
    inputRange: [0, 1],
    outputRange: ['0%', '100%'],
  });
  const label = checkoutTranslation('BILLING_DATA.PROGRESS', { current, steps });
  return (
    <View
      accessible
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={steps}
      aria-valuenow={current}
      style={styles.track}
      testID={testID}
    >
      <Animated.View style={[styles.fill, { width }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { flex: 1, borderRadius: unit(0.8), backgroundColor: Color.Grays[400] },
  fill: { height: unit(0.8), borderRadius: unit(0.8), backgroundColor: Color.Primary },
});
