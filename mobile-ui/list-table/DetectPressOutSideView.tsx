/*
 * Draws a plain view that `useWatchedView` observes on behalf of `onPressOutSide`.
 */
import { View, type ViewProps } from 'react-native';
import { useWatchedView } from './useWatchedView';

export function DetectPressOutSideView({ onPressOutSide, ...viewProps }: ViewProps & { onPressOutSide: () => void }) {
  const view = useWatchedView(onPressOutSide);
  // Without `collapsable={false}` Android may flatten the view away, and the ref would have no
  // native view behind it.
  return <View {...viewProps} ref={view} collapsable={false} />;
}
