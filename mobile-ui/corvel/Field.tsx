import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from './Text';
import { borderStyle } from './themes/borderStyle';
import type { fieldTheme } from './themes/fieldTheme';
import { layered } from './themes/layered';
import { baseTokens } from './tokens/baseTokens';

export interface ISharedFieldProps {
  label?: string;
  helperText?: string;
  /** Marks the field as wrong. A text takes the place of `helperText`. */
  error?: boolean | string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  inputContainerStyle?: StyleProp<ViewStyle>;
}

interface IFieldProps extends ISharedFieldProps {
  theme: typeof fieldTheme;
  isFocused: boolean;
  children: (look: typeof fieldTheme.base) => ReactNode;
}

/** The label, frame and message around a `TextInput` or a `Select`. */
export function Field({
  theme,
  isFocused,
  label,
  helperText,
  error,
  disabled,
  style,
  inputContainerStyle,
  children,
}: IFieldProps) {
  const look = layered(theme.base, isFocused && theme.focused, !!error && theme.error, disabled && theme.disabled);
  const message = (typeof error === 'string' && error) || helperText;

  return (
    <View style={[styles.field, style]}>
      {!!label && (
        <Text.Medium size="sm" color={look.label.color}>
          {label}
        </Text.Medium>
      )}
      <View
        style={[
          styles.box,
          { height: look.height, backgroundColor: look.backgroundColor, borderRadius: look.border.radius },
          inputContainerStyle,
        ]}
      >
        {children(look)}
        {/* Laid over the content, so that the thicker border of the focus moves nothing. */}
        <View style={[StyleSheet.absoluteFill, styles.frame, borderStyle(look.border)]} />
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
  frame: { pointerEvents: 'none' },
});
