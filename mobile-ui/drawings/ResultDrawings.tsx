/*
 * Draws a white tick or exclamation mark on a coloured disc. Both drawings hand a colour and an
 * SVG path to one component, which places them in a view box of 100 by 100, so a path keeps its
 * proportions at any size.
 */
import { Color } from 'mobile-ui/colors/Color';
import { useLoop } from 'mobile-ui/loading/useLoop';
import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

const BREATH_MS = 3200;

interface IDrawingProps {
  size?: number;
  testID?: string;
}

export const SuccessDrawing = (props: IDrawingProps) => (
  <BreathingSign {...props} color={Color.DarkTurquoise[600]} sign="M36 51l10 10 19-21" />
);

/**
 * The second stroke is only 0.1 long; its round caps make it the dot of the exclamation mark.
 */
export const ErrorDrawing = (props: IDrawingProps) => (
  <BreathingSign {...props} color={Color.Bittersweet[600]} sign="M50 35v18M50 65v.1" />
);

/** A sign on a disc, whose halo slowly widens and narrows. */
function BreathingSign({ size = 100, color, sign, testID }: IDrawingProps & { color: string; sign: string }) {
  // Equal outputs at 0 and 1 let the loop start over without a jump. At size 100 the halo shrinks
  // from 100 points to 82, still wider than the disc's 72.
  const scale = useLoop(BREATH_MS).interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 0.82, 1] });
  return (
    <View style={{ width: size, height: size }} aria-hidden testID={testID}>
      <Animated.View
        style={[styles.halo, { borderRadius: size / 2, backgroundColor: color, transform: [{ scale }] }]}
      />
      <Svg width={size} height={size} viewBox="0 0 100 100">
        <Circle cx={50} cy={50} r={36} fill={color} />
        <Path d={sign} fill="none" stroke={Color.White} strokeWidth={7} strokeLinecap="round" strokeLinejoin="round" />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ halo: { position: 'absolute', inset: 0, opacity: 0.16 } });
