import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { useRef } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet } from 'react-native';
import { OptionRow } from './OptionRow';
import type { SelectOption } from './SelectOption';

interface IOptionListProps<Value> {
  options: readonly SelectOption<Value>[];
  value?: Value | null;
  /** The text of the first row, which chooses nothing. */
  placeholder?: string;
  onPick: (option?: SelectOption<Value>) => void;
  testID: string;
}

const LIST_HEIGHT = unit(53);

export function OptionList<Value>({ options, value, placeholder, onPick, testID }: IOptionListProps<Value>) {
  const list = useRef<ScrollView>(null);

  function bringIntoSight({ nativeEvent: { layout } }: LayoutChangeEvent) {
    list.current?.scrollTo({ y: Math.max(0, layout.y - LIST_HEIGHT / 2), animated: false });
  }

  return (
    <ScrollView ref={list} role="radiogroup" style={styles.list} contentContainerStyle={styles.rows}>
      {!!placeholder && (
        <OptionRow label={placeholder} isSelected={false} testID={`${testID}-placeholder`} onPress={() => onPick()}>
          <Text.Body1 color={Color.Text.SoftGray}>{placeholder}</Text.Body1>
        </OptionRow>
      )}
      {options.map((option) => (
        <OptionRow
          key={option.key ?? String(option.value)}
          label={option.label}
          isSelected={option.value === value}
          testID={`${testID}-option-${option.value}`}
          onLayout={option.value === value ? bringIntoSight : undefined}
          onPress={() => onPick(option)}
        >
          <Text.Body1 color={option.color} style={styles.label}>
            {option.label}
          </Text.Body1>
        </OptionRow>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { maxHeight: LIST_HEIGHT },
  rows: { paddingHorizontal: unit(3), paddingBottom: unit(3) },
  label: { flex: 1 },
});
