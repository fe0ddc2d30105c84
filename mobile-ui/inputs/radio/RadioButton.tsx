import { useTransitionTo } from 'mobile-ui/animation/useTransitionTo';
import { Color } from 'mobile-ui/colors/Color';
import { hexToRGBA } from 'mobile-ui/colors/hexToRGBA';
import { unit } from 'mobile-ui/grid/unit';
import { MIN_TOUCH_SIZE } from 'mobile-ui/touchable/MIN_TOUCH_SIZE';
import { Touchable, type TouchableProps } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { useContext } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { RadioGroupContext } from './RadioGroupContext';

export interface RadioButtonProps<Value = string> extends Omit<TouchableProps, 'onPress' | 'data'> {
  value: Value;
  label?: string;
  /** For a button that stands outside a group. */
  selected?: boolean;
  onSelected?: (value: Value) => void;
}

const RADIO_SIZE = unit(3);
const RADIO_COLOR = hexToRGBA(Color.Grays[700]);
const RADIO_SELECTED_COLOR = hexToRGBA(Color.Primary);
const TRANSITION = { duration: 150, easing: Easing.inOut(Easing.ease), useNativeDriver: false };

export function RadioButton<Value>({
  value,
  label,
  selected = false,
  onSelected,
  disabled,
  style,
  children,
  testID = 'RadioButton',
  ...touchableProps
}: RadioButtonProps<Value>) {
  const group = useContext(RadioGroupContext);
  const isSelected = group ? group.selected === value : selected;
  const isDisabled = disabled || group?.disableAll;
  const progress = useTransitionTo(isSelected ? 1 : 0, TRANSITION);
  const ring = {
    borderWidth: progress.interpolate({ inputRange: [0, 1], outputRange: [1, 4] }),
    borderColor: progress.interpolate({ inputRange: [0, 1], outputRange: [RADIO_COLOR, RADIO_SELECTED_COLOR] }),
  };
  const optionID = `${testID}-${value}`;

  function select() {
    group?.onValueChange?.(value);
    onSelected?.(value);
  }

  return (
    <View testID={optionID}>
      <Touchable
        accessibilityLabel={label}
        {...touchableProps}
        role="radio"
        aria-checked={isSelected}
        disabled={isDisabled}
        activeOpacity={1}
        testID={`${optionID}-touchable`}
        style={[styles.option, isDisabled && styles.disabled, style]}
        onPress={select}
      >
        <View style={styles.row}>
          <Animated.View style={[styles.circle, ring]} testID={`${optionID}-anim-view`} />
          {!!label && (
            <Text.Body1 style={styles.label} testID={`${optionID}-label`}>
              {label}
            </Text.Body1>
          )}
        </View>
        {children}
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  // The space between options belongs to their press areas.
  option: {
    minHeight: MIN_TOUCH_SIZE,
    paddingVertical: unit(1),
    justifyContent: 'center',
    borderRadius: unit(1),
    outlineOffset: unit(0.5),
  },
  disabled: { opacity: 0.5 },
  row: { flexDirection: 'row', alignItems: 'center' },
  circle: { width: RADIO_SIZE, height: RADIO_SIZE, marginRight: unit(2), borderRadius: RADIO_SIZE / 2 },
  label: { flexShrink: 1 },
});
