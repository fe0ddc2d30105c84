import { useTransitionTo } from 'mobile-ui/animation/useTransitionTo';
import { WidgetColors } from 'mobile-ui/colors/WidgetColors';
import { useLayoutEffect, useState } from 'react';
import { Easing } from 'react-native';
import { Circle, G } from 'react-native-svg';
import { calculateProgressSize } from './calculateProgressSize';

interface IProgressCircleProps {
  size: number;
  /** From 0 to 1. */
  progress: number;
  stroke: string;
  /** The width of the stroke. */
  width?: number;
  /** Where the ring's square lies in the drawing. */
  extraX?: number;
  extraY?: number;
  bgStroke?: string;
  bgStrokeOpacity?: number;
}

const FILLING = { from: 0, duration: 500, easing: Easing.linear, useNativeDriver: false };

/** A ring that fills clockwise from the top. It goes inside an `Svg`. */
export function ProgressCircle({
  size,
  progress,
  stroke,
  width,
  extraX = 0,
  extraY = 0,
  bgStroke = WidgetColors.Ground,
  bgStrokeOpacity = 0.12,
}: IProgressCircleProps) {
  const { centerX, centerY, radius, circumference, strokeWidth } = calculateProgressSize({ size, strokeWidth: width });
  const filling = useTransitionTo(progress, FILLING);
  const [filled, setFilled] = useState(0);
  // With reduced motion the transition ends as soon as it starts. A layout effect listens early enough to hear of it.
  useLayoutEffect(() => {
    const listener = filling.addListener(({ value }) => setFilled(value));
    return () => filling.removeListener(listener);
  }, [filling]);

  const ring = { cx: centerX, cy: centerY, r: radius, strokeWidth, fill: 'none' };
  return (
    <G transform={`translate(${extraX} ${extraY}) rotate(-90 ${centerX} ${centerY})`}>
      <Circle {...ring} stroke={bgStroke} strokeOpacity={bgStrokeOpacity} />
      {filled > 0 && (
        <Circle
          {...ring}
          stroke={stroke}
          strokeLinecap="round"
          strokeDasharray={circumference}
          strokeDashoffset={circumference * (1 - filled)}
        />
      )}
    </G>
  );
}
