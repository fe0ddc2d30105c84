/*
 * Draws one button of a swiped row as a coloured band that follows the swipe. A press takes one of
 * three paths by the action's type: it opens the options sheet through the table state, runs the
 * action and recenters the row, or hands the job to `swipe.commit`. The band's position is derived
 * from the row's animated `pan` and `stretch`, so all buttons of a row move together.
 */
import { useSingleFlight } from 'app/hooks/useSingleFlight';
import { Color } from 'mobile-ui/colors/Color';
import { useKeyboardFocus } from 'mobile-ui/corvel/useKeyboardFocus';
import { unit } from 'mobile-ui/grid/unit';
import { mobileUITranslation } from 'mobile-ui/mobileUITranslation';
import { Text } from 'mobile-ui/typography/Text';
import { useEffect } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { ButtonColors } from './ButtonColors';
import type { EditableAction } from './EditableAction';
import { BUTTON_PADDING } from './editingMeasures';
import { OpacityTouchable } from './OpacityTouchable';
import type { RowSwipe } from './RowSwipe';
import { runAction } from './runAction';
import { useEditableTable } from './useEditableTable';
import { withIconDefaults } from './withIconDefaults';

interface IEditableSwipeButtonProps {
  action: EditableAction;
  data: unknown;
  swipe: RowSwipe;
  index: number;
  count: number;
  rightButtonWidth: number;
  testID?: string;
}

/**
 * Used for an action that has neither an `accessibilityLabel` nor a `text`.
 */
const FALLBACK_LABELS = { button: 'LIST.APPLY', delete: 'LIST.DELETE', options: 'LIST.OPTIONS' } as const;

export function EditableSwipeButton({
  action,
  data,
  swipe,
  index,
  count,
  rightButtonWidth,
  testID = 'EditableSwipeButton',
}: IEditableSwipeButtonProps) {
  const { type, icon, text } = action;
  const { displaySwipeOptions } = useEditableTable();
  const [isFocused, focusHandlers] = useKeyboardFocus();

  // A keyboard cannot swipe: the row opens while one of its buttons has the focus.
  useEffect(() => {
    if (!isFocused) return;
    swipe.open();
    // Runs when the focus leaves and also when the button unmounts, so the row is not left open
    // for a button that is gone.
    return () => swipe.recenter();
  }, [isFocused, swipe]);

  // The row closes only after a truthy result. Otherwise it stays open, and the button remains
  // within reach for another try.
  const runAndClose = useSingleFlight(async () => (await runAction(action, data)) && swipe.recenter());

  function press() {
    // The press itself runs nothing here; the action follows once an option has been chosen, and
    // receives that option.
    if (type === 'options') displaySwipeOptions(action.options ?? [], (option) => runAction(action, data, option));
    else if (type === 'button') runAndClose();
    else swipe.commit(() => runAction(action, data));
  }

  // The buttons share the room that the content has left; stretched, the last one takes all of it.
  const ownShare = (count - index) / count;
  // With three buttons the shares are 1, 2/3 and 1/3. At a pan of -240 the bands move by -240,
  // -160 and -80, and as later ones lie on top, 80 of each stays visible. Fully stretched, the
  // last share grows from 1/3 to 1, so that band also moves by -240 and covers the others.
  const stretchedShare = index === count - 1 ? 1 : ownShare;
  const share = swipe.stretch.interpolate({ inputRange: [0, 1], outputRange: [ownShare, stretchedShare] });
  // A product of animated values follows the finger without rendering the button again.
  const translateX = Animated.multiply(swipe.pan, share);
  const backgroundColor = action.colorOverride ?? ButtonColors[type];

  return (
    <Animated.View testID={testID} style={[styles.band, { backgroundColor, transform: [{ translateX }] }]}>
      <OpacityTouchable
        accessibilityLabel={action.accessibilityLabel ?? text ?? mobileUITranslation(FALLBACK_LABELS[type])}
        testID={`${testID}-touchable`}
        style={[styles.touchable, { width: rightButtonWidth }]}
        onPress={press}
        onAccessibilityTap={press}
        {...focusHandlers}
      >
        {icon && (
          <View testID={`${testID}-icon-container`} style={styles.icon}>
            {withIconDefaults(icon, { color: Color.Text.White, size: unit(2.5) })}
          </View>
        )}
        {text ? (
          <Text.Body2
            color={Color.Text.White}
            weight="500"
            align="center"
            numberOfLines={1}
            ellipsizeMode="clip"
            testID={`${testID}-text`}
          >
            {text}
          </Text.Body2>
        ) : null}
      </OpacityTouchable>
    </Animated.View>
  );
}

/**
 * A band is as wide as the row and starts just beyond its right edge, so a pan of up to the row's
 * width leaves no gap behind it. Only the touchable at its left end has the button's width.
 */
const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, bottom: 0, left: '100%', width: '100%' },
  touchable: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: unit(0.5),
    paddingHorizontal: BUTTON_PADDING,
    outlineOffset: -3,
  },
  icon: { width: unit(3), height: unit(3), alignItems: 'center', justifyContent: 'center' },
});
