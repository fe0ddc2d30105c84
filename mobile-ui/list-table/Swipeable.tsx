import type { ReactNode } from 'react';
import { Animated, Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import type { RowSwipe } from './RowSwipe';

interface ISwipeableProps {
  swipe: RowSwipe;
  isDragging?: boolean;
  rightButtons: ReactNode;
  testID: string;
  children: ReactNode;
}

const keepTheTouch = () => false;

/** Content that a swipe to the left moves aside for the buttons that wait beyond its right edge. */
export function Swipeable({ swipe, isDragging, rightButtons, testID, children }: ISwipeableProps) {
  return (
    <View {...swipe.drag.handlers} onResponderTerminationRequest={keepTheTouch} testID={testID} style={FRAME}>
      {/* The content travels with a dragging mouse, so letting go would click it. */}
      <Animated.View style={[{ transform: [{ translateX: swipe.pan }] }, isDragging && styles.untouchable]}>
        {children}
      </Animated.View>
      {rightButtons}
    </View>
  );
}

// The browser scrolls a "hidden" overflow to a button that gets the focus; it leaves a clipped one alone.
const FRAME = Platform.select<object>({
  web: { overflow: 'clip', touchAction: 'pan-y', userSelect: 'none' },
  default: { overflow: 'hidden' },
}) satisfies ViewStyle;

const styles = StyleSheet.create({ untouchable: { pointerEvents: 'none' } });
