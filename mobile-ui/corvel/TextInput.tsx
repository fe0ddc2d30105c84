import { MaybeTouchable } from 'mobile-ui/touchable/MaybeTouchable';
import { getFontFamily } from 'mobile-ui/typography/getFontFamily';
import { type Ref, useState } from 'react';
import { TextInput as NativeTextInput, StyleSheet, type TextInputProps } from 'react-native';
import { Field, type ISharedFieldProps } from './Field';
import { Icon } from './Icon';
import type { GlyphName } from './icon/iconMap';
import { baseTokens } from './tokens/baseTokens';
import { useColorMode } from './useColorMode';
import { useComponentTheme } from './useComponentTheme';

interface ITextInputProps extends Omit<TextInputProps, 'style'>, ISharedFieldProps {
  iconName?: GlyphName;
  /** What a press on the icon does, for screen readers. */
  iconLabel?: string;
  onIconPress?: () => void;
  inverted?: boolean;
  ref?: Ref<NativeTextInput>;
}

export function TextInput({
  label,
  helperText,
  error,
  disabled,
  style,
  inputContainerStyle,
  iconName,
  iconLabel,
  onIconPress,
  inverted,
  ...inputProps
}: ITextInputProps) {
  const theme = useComponentTheme('TextInput', useColorMode(inverted));
  const [isFocused, setIsFocused] = useState(false);

  return (
    <Field {...{ theme, isFocused, label, helperText, error, disabled, style, inputContainerStyle }}>
      {(look) => (
        <>
          <NativeTextInput
            aria-label={label}
            placeholderTextColor={look.placeholderColor}
            editable={!disabled}
            {...inputProps}
            style={[styles.input, { color: look.color, paddingHorizontal: look.padding.horizontal }]}
            onFocus={(event) => {
              setIsFocused(true);
              inputProps.onFocus?.(event);
            }}
            onBlur={(event) => {
              setIsFocused(false);
              inputProps.onBlur?.(event);
            }}
          />
          {iconName && (
            <MaybeTouchable
              condition={!!onIconPress && !disabled}
              accessibilityLabel={iconLabel ?? label}
              style={styles.icon}
              onPress={onIconPress}
            >
              <Icon name={iconName} size={look.iconSize} color={look.placeholderColor} />
            </MaybeTouchable>
          )}
        </>
      )}
    </Field>
  );
}

const styles = StyleSheet.create({
  // The field's frame shows the focus in place of the browser's outline.
  input: {
    flex: 1,
    minWidth: 0,
    fontFamily: getFontFamily(),
    fontSize: baseTokens.typography.fontSizes.xs,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  icon: { width: baseTokens.size.touchTarget, alignItems: 'center', justifyContent: 'center' },
});
