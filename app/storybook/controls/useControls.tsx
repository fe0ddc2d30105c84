import { CatalogueColors } from 'mobile-ui/colors/CatalogueColors';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  BooleanControlComponent,
  NumberControlComponent,
  RangeControlComponent,
  StringControlComponent,
} from './controlComponents';
import type { ControlValues, StoryControl } from './StoryControl';

/** The values of a story's controls, the rows that change them, and the values written as props. */
export function useControls<Controls extends Record<string, StoryControl>>(
  controls: Controls,
  navToPanel: (content: ReactNode) => void,
) {
  const [values, setValues] = useState(() => initialValuesOf(controls));
  const setValue = (controlKey: string, value: unknown) => setValues((former) => ({ ...former, [controlKey]: value }));

  function renderControl(controlKey: string) {
    const control: StoryControl | undefined = controls[controlKey];
    const props = { controlKey, value: values[controlKey], setValue, navToPanel };
    switch (control?.type) {
      case 'boolean':
        return <BooleanControlComponent {...props} control={control} />;
      case 'string':
        return <StringControlComponent {...props} control={control} />;
      case 'number':
        return <NumberControlComponent {...props} control={control} />;
      case 'range':
        return <RangeControlComponent {...props} control={control} />;
      default:
        return null;
    }
  }

  const renderControls = () =>
    Object.entries(controls).map(([controlKey, { title }]) => (
      <View key={controlKey} style={styles.row}>
        <Text.Body1 style={styles.title}>{title}</Text.Body1>
        {renderControl(controlKey)}
      </View>
    ));

  const propsText = Object.entries(values)
    .map(([key, value]) => ` ${key}={${stringifySilently(value)}}`)
    .join('');

  return [values, renderControls, propsText] as const;
}

export function stringifySilently(value: unknown): string {
  try {
    return JSON.stringify(value) ?? '';
  } catch {
    return '';
  }
}

function initialValuesOf<Controls extends Record<string, StoryControl>>(controls: Controls) {
  const entries = Object.entries(controls).map(([key, { initialValue }]) => [key, initialValue]);
  return Object.fromEntries(entries) as ControlValues<Controls>;
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: unit(2),
    padding: unit(2),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: CatalogueColors.rule,
  },
  title: { flexShrink: 1 },
});
