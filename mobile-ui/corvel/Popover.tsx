import { announce } from 'app/hooks/useAnnouncement';
import { useBackKey } from 'app/hooks/useBackKey';
import { useTransitionTo } from 'mobile-ui/animation/useTransitionTo';
import { mobileUITranslation } from 'mobile-ui/mobileUITranslation';
import { Backdrop } from 'mobile-ui/portal/Backdrop';
import { Portal } from 'mobile-ui/portal/Portal';
import { hitSlopFor } from 'mobile-ui/touchable/hitSlopFor';
import { pressOnKey } from 'mobile-ui/touchable/pressOnKey';
import { type ReactNode, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { calculatePosition, type Placement } from './popover/calculatePosition';
import { useMeasurement } from './popover/useMeasurement';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { useColorMode } from './useColorMode';
import { useComponentTheme } from './useComponentTheme';

interface IPopoverProps {
  content: ReactNode;
  placement: Placement;
  /** The anchor: a plain drawing, since the popover makes it pressable. */
  children: ReactNode;
  accessibilityLabel?: string;
  dismissOnBackdropPress?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  inverted?: boolean;
  backdropColor?: string;
  maxWidth?: number;
}

/** A short explanation in a bubble beside its anchor. */
export function Popover({
  content,
  placement,
  children,
  accessibilityLabel = mobileUITranslation('LEARN_MORE'),
  dismissOnBackdropPress = true,
  containerStyle,
  inverted,
  backdropColor,
  maxWidth,
}: IPopoverProps) {
  const theme = useComponentTheme('Popover', useColorMode(inverted));
  const [isVisible, setIsVisible] = useState(false);
  const [anchor, anchorRef, measureAnchor] = useMeasurement();
  const [box, boxRef, measureBox] = useMeasurement();
  const [boxPosition, arrowPosition] = calculatePosition(placement, anchor, box);
  const progress = useTransitionTo(isVisible ? 1 : 0, theme.animation);
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [theme.spaceToStartAnimation, 0] });

  function show() {
    // Scrolling moves the anchor without a new layout.
    measureAnchor();
    setIsVisible(true);
    announce(content);
  }

  function dismiss() {
    if (dismissOnBackdropPress) setIsVisible(false);
    return dismissOnBackdropPress;
  }
  useBackKey(dismiss, isVisible);

  return (
    <>
      <Touchable
        ref={anchorRef}
        accessibilityLabel={accessibilityLabel}
        aria-expanded={isVisible}
        hitSlop={anchor && hitSlopFor(Math.min(anchor.width, anchor.height))}
        style={containerStyle}
        onLayout={measureAnchor}
        onPress={isVisible ? dismiss : show}
        {...(isVisible && pressOnKey('Escape', dismiss))}
      >
        {children}
      </Touchable>
      <Portal>
        {/* Laid out while hidden too, so that the box's size is known before the first touch. */}
        <Animated.View
          aria-hidden={!isVisible}
          style={[StyleSheet.absoluteFill, styles.overlay, { opacity: progress }, !isVisible && styles.untouchable]}
        >
          <Backdrop testID="popover-backdrop" color={backdropColor ?? theme.backdropColor} onPress={dismiss} />
          <Animated.View
            ref={boxRef}
            role={isVisible ? 'alert' : undefined}
            testID="popover-box"
            style={[
              styles.placed,
              theme.style,
              { maxWidth: maxWidth ?? theme.style.maxWidth, transform: [{ translateY }] },
              boxPosition,
            ]}
            onLayout={measureBox}
          >
            <View style={[styles.placed, theme.arrow.style, arrowPosition]} />
            {typeof content === 'string' ? (
              <Text size={theme.text.textSize} color="neutral.white" style={styles.text}>
                {content}
              </Text>
            ) : (
              content
            )}
          </Animated.View>
        </Animated.View>
      </Portal>
    </>
  );
}

const styles = StyleSheet.create({
  overlay: { overflow: 'hidden' },
  untouchable: { pointerEvents: 'none' },
  placed: { position: 'absolute' },
  text: { paddingVertical: 4 },
});
