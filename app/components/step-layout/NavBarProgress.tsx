import { I18n } from 'app/config/translations/I18n';
import { interpolateColors } from 'mobile-ui/buttons/interpolateColors';
import { LightThemeColors } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { useOnLayout } from 'mobile-ui/hooks/useOnLayout';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type IProgressTrackOptions, useProgressTrackWidth } from './useProgressTrackWidth';

interface INavBarProgressProps extends IProgressTrackOptions {
  /** The width of the fill, in points. It may run on the native driver. */
  animationProgress: Animated.Value;
  /** 0 fills it with the brand colour, 1 with white. */
  animationColor: Animated.Value;
  /** What a screen reader says: from 0 to 100. */
  percent?: number;
  /** The style of the track. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const { Primary, White, Background } = LightThemeColors;

/** The progress of a flow, as the title of its navigation bar. */
export function NavBarProgress({
  animationProgress,
  animationColor,
  percent,
  style,
  testID,
  ...options
}: INavBarProgressProps) {
  const width = useProgressTrackWidth(options);
  const [track, onLayout] = useOnLayout();
  const range = [0, Math.max(track.width ?? width, 0)];
  const translateX = animationProgress.interpolate({ inputRange: range, outputRange: range, extrapolate: 'clamp' });
  const backgroundColor = interpolateColors(animationColor, { inputRange: [0, 1], outputColorRange: [Primary, White] });

  return (
    <View
      accessible
      role="progressbar"
      aria-label={I18n.t('WELCOME.PROGRESS')}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent && Math.round(percent)}
      style={styles.place}
      testID={testID}
    >
      <View style={[styles.track, { width }, style]} onLayout={onLayout}>
        <Animated.View style={[styles.slider, { transform: [{ translateX }] }]}>
          <Animated.View style={[styles.fill, { backgroundColor }]} />
        </Animated.View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, justifyContent: 'center' },
  track: {
    height: 6,
    borderRadius: unit(1),
    marginLeft: unit(3),
    overflow: 'hidden',
    backgroundColor: Background[400],
  },
  // The fill slides in from the left instead of growing, which needs no new layout for every frame.
  slider: { flex: 1, left: '-100%' },
  fill: { flex: 1, borderRadius: unit(1) },
});
