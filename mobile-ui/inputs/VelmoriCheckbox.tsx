import { defaultTheme } from 'mobile-ui/colors/defaultTheme';
import { unit } from 'mobile-ui/grid/unit';
import { hitSlopFor } from 'mobile-ui/touchable/hitSlopFor';
import { Touchable, type TouchableProps } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckmarkIcon } from './CheckmarkIcon';

interface ICheckboxProps extends Pick<TouchableProps, 'disabled' | 'style' | 'testID' | 'accessibilityLabel'> {
  /** The box flips by itself on a press, and follows each change of this prop. */
  checked?: boolean;
  /** When given, the box shows this and nothing else. */
  forceCheck?: boolean;
  onPress: (checked: boolean) => void;
  label?: string;
  description?: string;
  size?: number;
  /** Fill and border while checked. */
  backgroundColor?: string;
  variant?: 'default' | 'DataSharingScreen';
}

const theme = defaultTheme();
const PROMINENT_LABEL = { size: 16, height: 24, weight: '600', color: '#384252' } as const;
const DESCRIPTION_COLOR = '#6B7280';

export function VelmoriCheckbox({
  checked = false,
  forceCheck,
  onPress,
  label,
  description,
  size = 18,
  backgroundColor = theme.primary,
  variant = 'default',
  style,
  ...touchableProps
}: ICheckboxProps) {
  const [own, setOwn] = useState({ given: checked, isChecked: checked });
  if (own.given !== checked) setOwn({ given: checked, isChecked: checked });
  const isChecked = forceCheck ?? own.isChecked;
  const reach = hitSlopFor(size);

  function toggle() {
    setOwn({ given: checked, isChecked: !isChecked });
    onPress(!isChecked);
  }

  return (
    <Touchable
      accessibilityLabel={label}
      accessibilityHint={description}
      {...touchableProps}
      role="checkbox"
      aria-checked={isChecked}
      behavior="opacity"
      hitSlop={label ? { top: reach, bottom: reach } : reach}
      style={[styles.area, touchableProps.disabled && styles.disabled, style]}
      onPress={toggle}
    >
      <View style={styles.row}>
        <View
          style={[
            styles.box,
            { width: size, height: size },
            isChecked && { backgroundColor, borderColor: backgroundColor },
          ]}
        >
          {isChecked && <CheckmarkIcon />}
        </View>
        {!!label && (
          <Text.Body2 {...(variant === 'DataSharingScreen' && PROMINENT_LABEL)} style={styles.label}>
            {label}
          </Text.Body2>
        )}
      </View>
      {!!description && (
        <Text.Body1 color={DESCRIPTION_COLOR} style={styles.description}>
          {description}
        </Text.Body1>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  area: { borderRadius: unit(0.5), outlineOffset: unit(0.5) },
  disabled: { opacity: 0.5 },
  row: { flexDirection: 'row', alignItems: 'center', gap: unit(1) },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: unit(0.5),
    borderColor: theme.border,
  },
  label: { flexShrink: 1 },
  description: { marginTop: unit(1), marginBottom: unit(2) },
});
