import { useTransitionTo } from 'mobile-ui/animation/useTransitionTo';
import { useState } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';
import { NavBarProgress } from './NavBarProgress';
import { type IProgressTrackOptions, useProgressTrackWidth } from './useProgressTrackWidth';

interface IStepProgressProps extends IProgressTrackOptions {
  /** From 0 to 100. */
  percent: number;
  /** The style of the track. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const FILLING = { from: 0, duration: 200, easing: Easing.linear };

/** A `NavBarProgress` in the brand colour, which animates to `percent` by itself. */
export function StepProgress(props: IStepProgressProps) {
  const filled = useTransitionTo((useProgressTrackWidth(props) * props.percent) / 100, FILLING);
  const [brandColor] = useState(() => new Animated.Value(0));
  return <NavBarProgress {...props} animationProgress={filled} animationColor={brandColor} />;
}
