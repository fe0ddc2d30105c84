import { Color } from 'mobile-ui/colors/Color';
import { useLoop } from 'mobile-ui/loading/useLoop';
import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

const SIZE = 280;
const LOOP_MS = 4250;
const CARD_TOPS = [24, 106, 188];

/** A magnifying glass that goes over three cards. */
export function LoadingRecommendationsAnimation() {
  const progress = useLoop(LOOP_MS);
  const along = (outputRange: number[]) => progress.interpolate({ inputRange: [0, 0.25, 0.5, 0.75, 1], outputRange });
  const transform = [{ translateX: along([0, 40, -20, -70, 0]) }, { translateY: along([-82, 0, 70, 0, -82]) }];

  return (
    <View aria-hidden>
      <Svg width={SIZE} height={SIZE}>
        {CARD_TOPS.map((top) => (
          <G key={top} transform={`translate(20 ${top})`}>
            <Rect width={240} height={68} rx={16} fill={Color.Majorelle[100]} />
            <Circle cx={36} cy={34} r={22} fill={Color.White} />
            <Circle cx={36} cy={28} r={7} fill={Color.Majorelle[400]} />
            <Path d="M24 47a12 10 0 0 1 24 0Z" fill={Color.Majorelle[400]} />
            <Rect x={72} y={20} width={132} height={10} rx={5} fill={Color.Majorelle[200]} />
            <Rect x={72} y={38} width={88} height={10} rx={5} fill={Color.Majorelle[200]} />
          </G>
        ))}
      </Svg>
      <Animated.View style={[StyleSheet.absoluteFill, { transform }]}>
        <Svg width={SIZE} height={SIZE} stroke={Color.Majorelle[600]} strokeLinecap="round">
          <Circle cx={160} cy={140} r={34} strokeWidth={8} fill={Color.White} fillOpacity={0.5} />
          <Path d="m186 166 28 28" strokeWidth={12} />
        </Svg>
      </Animated.View>
    </View>
  );
}
