import { MIN_TOUCH_SIZE } from 'mobile-ui/touchable/MIN_TOUCH_SIZE';
import type { TouchableProps } from 'mobile-ui/touchable/Touchable';
import { StyleSheet, View } from 'react-native';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { borderStyle } from './themes/borderStyle';
import type { checkBoxTheme } from './themes/choiceThemes';

export interface IChoiceProps extends Pick<TouchableProps, 'accessibilityLabel' | 'style' | 'testID'> {
  label?: string;
  disabled?: boolean;
  inverted?: boolean;
}

interface IChoiceRowProps extends TouchableProps {
  label?: string;
  look: Omit<typeof checkBoxTheme.base, 'check'>;
}

/** What `Checkbox` and `Radio` share: a box in a focus ring, and a label. Its children are the mark in the box. */
export function ChoiceRow({ label, look, style, children, ...touchableProps }: IChoiceRowProps) {
  const { border, ...box } = look.box;
  return (
    <Touchable accessibilityLabel={label} {...touchableProps} style={[styles.row, { opacity: look.opacity }, style]}>
      <View style={[styles.ring, borderStyle(look.border)]}>
        <View style={[styles.box, box, borderStyle(border)]}>{children}</View>
      </View>
      {!!label && (
        <Text
          size={look.label.textSize}
          color={look.label.color}
          style={[styles.label, { marginLeft: look.label.margin.left }]}
        >
          {label}
        </Text>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // The ring shows the focus in place of the browser's outline.
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minWidth: MIN_TOUCH_SIZE,
    minHeight: MIN_TOUCH_SIZE,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  ring: { padding: 2 },
  box: { alignItems: 'center', justifyContent: 'center' },
  label: { flexShrink: 1 },
});
