import { CatalogueColors } from 'mobile-ui/colors/CatalogueColors';
import { unit } from 'mobile-ui/grid/unit';
import { Toggle } from 'mobile-ui/list-table/Toggle';
import { Slider } from 'mobile-ui/slider/Slider';
import { Text } from 'mobile-ui/typography/Text';
import type { ReactNode } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import type { StoryControl } from './StoryControl';

interface IControlProps<Type extends StoryControl['type']> {
  control: StoryControl & { type: Type };
  controlKey: string;
  value: unknown;
  setValue: (controlKey: string, value: unknown) => void;
  /** For a control that needs more room than its row: shows the content on the panel's second page. */
  navToPanel: (content: ReactNode) => void;
}

export function BooleanControlComponent({ control, controlKey, value, setValue }: IControlProps<'boolean'>) {
  return (
    <Toggle
      accessibilityLabel={control.title}
      value={value === true}
      onValueChange={(isOn) => setValue(controlKey, isOn)}
    />
  );
}

export function StringControlComponent({ control, controlKey, value, setValue }: IControlProps<'string'>) {
  return (
    <TextInput
      aria-label={control.title}
      autoCapitalize="none"
      value={String(value)}
      onChangeText={(text) => setValue(controlKey, text)}
      style={[styles.fill, styles.field]}
    />
  );
}

/** A number outside its bounds is marked, but still handed on. A text that is no number is not handed on. */
export function NumberControlComponent({ control, controlKey, value, setValue }: IControlProps<'number'>) {
  const { title, minValue = -Infinity, maxValue = Infinity } = control;
  const isOutside = Number(value) < minValue || Number(value) > maxValue;
  const bounds = `${minValue} to ${maxValue}`;
  return (
    <View style={styles.fill}>
      <TextInput
        aria-label={title}
        keyboardType="numeric"
        value={String(value)}
        onChangeText={(text) => Number.isNaN(Number(text)) || setValue(controlKey, Number(text))}
        style={[styles.field, isOutside && styles.outside]}
      />
      {isOutside ? (
        <Text.Caption color={CatalogueColors.outOfBounds}>{`These field should be from ${bounds}`}</Text.Caption>
      ) : (
        <Text.Caption>{`From ${bounds}`}</Text.Caption>
      )}
    </View>
  );
}

export function RangeControlComponent({ control, controlKey, value, setValue }: IControlProps<'range'>) {
  const { title, minValue, maxValue, steps = 1 } = control;
  const slideTo = (distance: number) => setValue(controlKey, minValue + Math.round(distance / steps) * steps);
  return (
    <View style={styles.fill}>
      <Slider
        accessibilityLabel={title}
        value={Number(value) - minValue}
        maximumValue={maxValue - minValue}
        step={steps}
        onValueChange={slideTo}
        onSlidingComplete={slideTo}
      />
      <Text.Caption>{`From ${minValue} to ${maxValue}`}</Text.Caption>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, minWidth: 0 },
  field: { padding: unit(1), borderWidth: 1, borderRadius: unit(0.5), borderColor: CatalogueColors.rule },
  outside: { borderColor: CatalogueColors.outOfBounds },
});
