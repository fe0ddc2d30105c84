import { useTransitionTo } from 'mobile-ui/animation/useTransitionTo';
import { unit } from 'mobile-ui/grid/unit';
import { type ReactNode, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';

interface ICollapsibleProps {
  isOpen: boolean;
  children: ReactNode;
}

const TRANSITION = { duration: 200, easing: Easing.inOut(Easing.exp), useNativeDriver: false };
const OPEN_HEIGHT = unit(12);
/** For a long error in large text. */
const MOST_HEIGHT = unit(24);

/** Room for one input. Closed, it holds nothing that could be focused or read aloud. */
export function Collapsible({ isOpen, children }: ICollapsibleProps) {
  const [hasContent, setHasContent] = useState(isOpen);
  if (isOpen && !hasContent) setHasContent(true);
  const opening = useTransitionTo(isOpen ? 1 : 0, { ...TRANSITION, onEnd: (reached) => setHasContent(reached === 1) });
  const size = {
    minHeight: Animated.multiply(opening, OPEN_HEIGHT),
    maxHeight: Animated.multiply(opening, MOST_HEIGHT),
  };

  return <Animated.View style={[styles.clipped, size]}>{hasContent && children}</Animated.View>;
}

const styles = StyleSheet.create({ clipped: { overflow: 'hidden' } });
