import { ProgressBar } from 'app/components/content/cards/ProgressBar';
import { ProgressCircle } from 'app/components/content/ProgressCircle';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export function ProgressCircleStory() {
  return <AtEachQuarter>{(percentage) => <ProgressCircle percentage={percentage} diameter={80} />}</AtEachQuarter>;
}

export function ProgressBarStory() {
  return <AtEachQuarter>{(percentage) => <ProgressBar percentage={percentage} />}</AtEachQuarter>;
}

function AtEachQuarter({ children }: { children: (percentage: number) => ReactNode }) {
  return [0, 25, 50, 75, 100].map((percentage) => (
    <View key={percentage} style={styles.row}>
      <View style={styles.indicator}>{children(percentage)}</View>
      <Text.Body1>{`${percentage}%`}</Text.Body1>
    </View>
  ));
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: 150,
    marginBottom: unit(1),
  },
  indicator: { width: 80 },
});
