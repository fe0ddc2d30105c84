import { MaybeTouchable } from 'mobile-ui/touchable/MaybeTouchable';
import { getFontFamily } from 'mobile-ui/typography/getFontFamily';
import { type Ref, useState } from 'react';
import {
  TextInput as NativeTextInput,
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { Icon } from './Icon';
import type { GlyphName } from './icon/iconMap';
import { Text } from './Text';
import { borderStyle } from './themes/borderStyle';
import { layered } from './themes/layered';
import { baseTokens } from './tokens/baseTokens';
import { useColorMode } from './useColorMode';
import { useComponentTheme } from './useComponentTheme';

interface ITextInputProps extends Omit<TextInputProps, 'style'> {
  label?: string;
  helperText?: string;
  /** Marks the field as wrong. A text takes the place of `helperText`. */
  error?: boolean | string;
  disabled?: boolean;
  iconName?: GlyphName;
  /** What a press on the icon does, for screen readers. */
  iconLabel?: string;
  onIconPress?: () => void;
  inverted?: boolean;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<NativeTextInput>;
}

export function TextInput({
  label,
  helperText,
  error,
  disabled,
  iconName,
  iconLabel = label,
  onIconPress,
  inverted,
  style,
  onFocus,
  onBlur,
  ...inputProps
}: ITextInputProps) {
  const theme = useComponentTheme('TextInput', useColorMode(inverted));
  const [isFocused, setIsFocused] = useState(false);
  const look = layered(theme.base, isFocused && theme.focused, !!error && theme.error, disabled && theme.disabled);
  const message = (typeof error === 'string' && error) || helperText;

  return (
    <View style={[styles.field, style]}>
      {!!label && (
        <Text.Medium size="sm" color={look.label.color}>
          {label}
        </Text.Medium>
      )}
      <View style={[styles.box, { height: look.height }]}>
        {/* The frame lies behind the input, so its thicker focus border moves nothing. */}
        <View style={[StyleSheet.absoluteFill, borderStyle(look.border), { backgroundColor: look.backgroundColor }]} />
        <NativeTextInput
          aria-label={label}
          placeholderTextColor={look.placeholderColor}
          editable={!disabled}
          {...inputProps}
          style={[styles.input, { color: look.color, paddingHorizontal: look.padding.horizontal }]}
          onFocus={(event) => {
            setIsFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setIsFocused(false);
            onBlur?.(event);
          }}
        />
        {iconName && (
          <MaybeTouchable
            condition={!!onIconPress && !disabled}
            accessibilityLabel={iconLabel}
            style={styles.icon}
            onPress={onIconPress}
          >
            <Icon name={iconName} size={20} color={look.placeholderColor} />
          </MaybeTouchable>
        )}
      </View>
      {!!message && (
        <Text size="xs" color={look.helper.color} role={error ? 'alert' : undefined}>
          {message}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: baseTokens.spacing.quark },
  box: { flexDirection: 'row' },
  input: {
    flex: 1,
    minWidth: 0,
    zIndex: 1,
    fontFamily: getFontFamily(),
    fontSize: baseTokens.typography.fontSizes.xs,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  icon: { width: baseTokens.size.touchTarget, alignItems: 'center', justifyContent: 'center' },
});
