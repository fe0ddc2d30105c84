import { Text } from 'mobile-ui/typography/Text';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { IAxisLabel, IAxisOptions } from './chartTypes';
import { plainNumber } from './plainNumber';

export interface IAxisProps {
  axes?: readonly IAxisLabel[];
  textOptions?: IAxisOptions['textOptions'];
}

/** Screen readers skip them: the chart's summary tells the range. */
export function AxisLabels({ axes, textOptions, style }: IAxisProps & { style: StyleProp<ViewStyle> }) {
  if (!axes) return null;
  return (
    <View aria-hidden style={[styles.labels, style]}>
      {axes.map(({ value }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: until the chart is measured, all positions are 0.
        <Text.Body1 key={index} align="center" color={textOptions?.color} size={textOptions?.size}>
          {plainNumber(value)}
        </Text.Body1>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ labels: { justifyContent: 'space-between' } });
