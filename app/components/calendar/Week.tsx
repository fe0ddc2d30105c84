import { unit } from 'mobile-ui/grid/unit';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CalendarText } from './CalendarText';
import type { WeekProps } from './calendarTypes';
import { weekdayLabels } from './rules/weekdayLabels';

/** The row of weekdays. Screen readers skip it, since each day says its own weekday. */
export const Week = memo(function Week({
  weekStartsOn,
  weekdays,
  weekContainerStyle,
  weekdayContainerStyle,
  weekdayStyle,
}: WeekProps) {
  return (
    <View aria-hidden style={[styles.row, weekContainerStyle]}>
      {weekdayLabels(weekStartsOn, weekdays).map((label, column) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the labels repeat, and the seven columns never move.
        <View key={column} style={[styles.weekday, weekdayContainerStyle]}>
          <CalendarText style={weekdayStyle}>{label}</CalendarText>
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  weekday: { flex: 1, height: unit(5), alignItems: 'center', justifyContent: 'center' },
});
