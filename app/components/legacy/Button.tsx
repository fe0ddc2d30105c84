import { type IRippleTouchableProps, RippleTouchable } from 'app/components/touchable/RippleTouchable';
import { Icon } from 'mobile-ui/icons/Icon';
import type { IconName } from 'mobile-ui/icons/IconName';
import { FONT_STYLES } from 'mobile-ui/legacy/FONT_STYLES';
import { PRIMARY } from 'mobile-ui/legacy/legacyPalette';
import { SPACERS } from 'mobile-ui/legacy/measures';
import { hitSlopFor } from 'mobile-ui/touchable/hitSlopFor';
import { StyleSheet, Text } from 'react-native';
import { ButtonSize } from './ButtonSize';
import { ButtonVariant } from './ButtonVariant';
import { buttonLook } from './buttonLook';

interface IButtonProps extends Pick<IRippleTouchableProps, 'onPress' | 'style' | 'accessibilityLabel' | 'testID'> {
  label?: string;
  /** Follows the label. */
  icon?: IconName;
  color?: string;
  variant?: ButtonVariant;
  size?: ButtonSize;
}

/** The full-width button of older screens. New code uses the buttons of the kit. */
export function Button({
  label,
  icon,
  color = PRIMARY,
  variant = ButtonVariant.Default,
  size = ButtonSize.Large,
  style,
  ...touchableProps
}: IButtonProps) {
  const { fill, ink, edge } = buttonLook(variant, color, size);
  return (
    <RippleTouchable
      accessibilityLabel={label}
      {...touchableProps}
      backgroundColor={fill}
      hitSlop={hitSlopFor(size)}
      style={[styles.button, { height: size, backgroundColor: fill }, edge, style]}
    >
      {label ? <Text style={[FONT_STYLES.labelText.main, styles.label, { color: ink }]}>{label}</Text> : null}
      {icon && <Icon name={icon} color={ink} style={styles.icon} />}
    </RippleTouchable>
  );
}

const styles = StyleSheet.create({
  button: { width: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center', outlineOffset: 2 },
  label: { flexShrink: 1, textAlign: 'center' },
  icon: { marginHorizontal: SPACERS.pt5 },
});
