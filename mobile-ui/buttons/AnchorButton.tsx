import { MIN_TOUCH_SIZE } from 'mobile-ui/touchable/MIN_TOUCH_SIZE';
import { Touchable, type TouchableProps } from 'mobile-ui/touchable/Touchable';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { anchorStyles } from './anchorStyles';
import { ButtonVariants } from './ButtonVariants';

interface IAnchorButtonProps extends Pick<TouchableProps, 'onPress' | 'testID' | 'accessibilityLabel'> {
  text: string;
  variant?: ButtonVariants;
  /** Styles the label. */
  style?: StyleProp<TextStyle>;
}

/** A link-like button. Its variant names the ground: purple text for `Light`, white text for `Dark`. */
export function AnchorButton({
  text,
  variant = ButtonVariants.Light,
  style,
  accessibilityLabel = text,
  ...touchableProps
}: IAnchorButtonProps) {
  const color = variant === ButtonVariants.Dark ? anchorStyles.dark : anchorStyles.light;
  return (
    <Touchable
      {...touchableProps}
      accessibilityLabel={accessibilityLabel}
      behavior="opacity"
      activeOpacity={0.7}
      style={styles.anchor}
    >
      <Text style={[anchorStyles.default, color, style]}>{text}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  anchor: { minWidth: MIN_TOUCH_SIZE, minHeight: MIN_TOUCH_SIZE, justifyContent: 'center' },
});
