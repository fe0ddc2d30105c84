/*
 * Draws an animated view that `useWatchedView` observes on behalf of `onPressOutSide`.
 */
import { type Ref, useImperativeHandle } from 'react';
import { Animated, type View, type ViewProps } from 'react-native';
import { useWatchedView } from './useWatchedView';

interface IDetectPressOutSideAnimatedViewProps extends Animated.AnimatedProps<ViewProps> {
  onPressOutSide: () => void;
  ref?: Ref<View | null>;
}

export function DetectPressOutSideAnimatedView({
  onPressOutSide,
  ref,
  ...viewProps
}: IDetectPressOutSideAnimatedViewProps) {
  const view = useWatchedView(onPressOutSide);
  // The hook's ref already occupies the view, so the caller's `ref` is handed the same node
  // separately.
  useImperativeHandle<View | null, View | null>(ref, () => view.current, [view]);
  return <Animated.View {...viewProps} ref={view} />;
}
