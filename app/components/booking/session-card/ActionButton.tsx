import { SessionCardColors } from 'mobile-ui/colors/BookingColors';
import { Color } from 'mobile-ui/colors/Color';
import { Icon } from 'mobile-ui/corvel/Icon';
import { unit } from 'mobile-ui/grid/unit';
import { useLabelLines } from 'mobile-ui/responsive/useLabelLines';
import { Touchable, type TouchableProps } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

export interface IActionButtonProps extends Omit<TouchableProps, 'onPress'> {
  text: string;
  icon?: ComponentProps<typeof Icon>['name'];
  onPress: () => unknown;
  /** Called before `onPress`. */
  onPressTracker?: () => void;
  variant?: 'button' | 'text';
  /** Outlined instead of filled. */
  inverted?: boolean;
  /** Only for the variant "text". */
  textColor?: string;
}

export function ActionButton({
  text,
  icon,
  onPress,
  onPressTracker,
  variant,
  inverted,
  textColor,
  style,
  ...props
}: IActionButtonProps) {
  const labelLines = useLabelLines();
  const isLink = variant === 'text';
  const { look, color } = isLink
    ? { look: styles.link, color: textColor ?? SessionCardColors.primary }
    : buttonLook(props.disabled, inverted);

  function press() {
    onPressTracker?.();
    onPress();
  }

  return (
    <Touchable
      accessibilityLabel={text}
      hitSlop={isLink ? unit(1.5) : undefined}
      {...props}
      style={[styles.container, style, look]}
      onPress={press}
    >
      {icon && <Icon name={icon} size={isLink ? 'sm' : 'md'} color={color} />}
      <Text.Body3 weight={isLink ? '400' : '700'} color={color} numberOfLines={labelLines} style={styles.label}>
        {text}
      </Text.Body3>
    </Touchable>
  );
}

function buttonLook(disabled?: boolean | null, inverted?: boolean) {
  if (disabled) return { look: styles.disabled, color: SessionCardColors.neutralDark02 };
  return inverted
    ? { look: styles.outlined, color: SessionCardColors.primary }
    : { look: undefined, color: Color.White };
}

const styles = StyleSheet.create({
  container: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: unit(1),
    paddingVertical: unit(0.5),
    paddingHorizontal: unit(2),
    borderRadius: 4,
    backgroundColor: SessionCardColors.primary,
  },
  link: { minHeight: 20, paddingVertical: 0, paddingHorizontal: 0, backgroundColor: 'transparent' },
  label: { flexShrink: 1, textAlign: 'center' },
  disabled: { backgroundColor: SessionCardColors.disabledButton },
  outlined: { borderWidth: 1, borderColor: SessionCardColors.primary, backgroundColor: 'transparent' },
});
