import { TouchSurface } from 'app/components/widgets/frame/TouchSurface';
import { useTransitionTo } from 'mobile-ui/animation/useTransitionTo';
import { Color } from 'mobile-ui/colors/Color';
import { WidgetColors } from 'mobile-ui/colors/WidgetColors';
import { Icon } from 'mobile-ui/corvel/Icon';
import { unit } from 'mobile-ui/grid/unit';
import { useOnLayout } from 'mobile-ui/hooks/useOnLayout';
import { hitSlopFor } from 'mobile-ui/touchable/hitSlopFor';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import type { ReactNode } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

interface IAccordionItemProps {
  isOpen: boolean;
  onToggle: () => void;
  /** What a screen reader says of the chevron. */
  label: string;
  children: ReactNode;
  testID: string;
}

const MOTION = { duration: 300, easing: Easing.bezier(0.14, 1, 0.51, 1), useNativeDriver: false };
const PADDING = unit(2);
const CLOSED_HEIGHT = 80 + 2 * PADDING;
const CHEVRON_SIZE = unit(3);

/** A card that shows the top of its content, and all of it while it is open. */
export function AccordionItem({ isOpen, onToggle, label, children, testID }: IAccordionItemProps) {
  const [content, onLayout] = useOnLayout();
  const progress = useTransitionTo(isOpen ? 1 : 0, MOTION);
  const openHeight = Math.max(CLOSED_HEIGHT, (content.height ?? 0) + 2 * PADDING);
  const height = progress.interpolate({ inputRange: [0, 1], outputRange: [CLOSED_HEIGHT, openHeight] });
  const rotate = progress.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });

  return (
    <TouchSurface onPress={onToggle} testID={testID}>
      <Animated.View style={[styles.card, { height }]}>
        <View style={styles.content} onLayout={onLayout}>
          <View style={styles.body}>{children}</View>
          <Touchable
            accessibilityLabel={label}
            aria-expanded={isOpen}
            hitSlop={hitSlopFor(CHEVRON_SIZE)}
            borderless
            onPress={onToggle}
          >
            <Animated.View style={{ transform: [{ rotate }] }}>
              <Icon name="chevron-down" size={CHEVRON_SIZE} color={WidgetColors.Subtitle} />
            </Animated.View>
          </Touchable>
        </View>
        <View style={styles.foot} />
      </Animated.View>
    </TouchSurface>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: unit(1), backgroundColor: Color.White },
  // Outside the flow, so that it keeps its whole height in a card that is closed.
  content: {
    position: 'absolute',
    top: PADDING,
    left: PADDING,
    right: PADDING,
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: unit(1),
  },
  body: { flex: 1 },
  foot: { position: 'absolute', left: 0, right: 0, bottom: 0, height: PADDING, backgroundColor: Color.White },
});
