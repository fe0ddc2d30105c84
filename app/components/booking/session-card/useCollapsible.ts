import { useTransitionTo } from 'mobile-ui/animation/useTransitionTo';
import { useState } from 'react';
import type { EasingFunction, LayoutChangeEvent } from 'react-native';

/**
 * Whether a card is open, and its height, which a press animates. When the content itself grows or shrinks, which
 * `onLayout` reports, the height follows at once, so that nothing below the card goes on moving.
 */
export function useCollapsible(
  { duration = 200, easing }: { duration?: number; easing?: EasingFunction },
  isInitiallyExpanded: boolean,
) {
  const [state, setState] = useState<'expanded' | 'collapsed'>(isInitiallyExpanded ? 'expanded' : 'collapsed');
  const [height, setHeight] = useState(0);
  const openShare = useTransitionTo(state === 'expanded' ? 1 : 0, { duration, easing, useNativeDriver: false });

  return {
    state,
    height,
    animatedHeight: openShare.interpolate({ inputRange: [0, 1], outputRange: [0, height] }),
    onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
      // In the browser a covered screen measures 0, and the card would open once more at the return.
      if (layout.width > 0) setHeight(layout.height);
    },
    onPress(onToggled?: () => void) {
      setState((former) => (former === 'collapsed' ? 'expanded' : 'collapsed'));
      onToggled?.();
    },
  };
}
