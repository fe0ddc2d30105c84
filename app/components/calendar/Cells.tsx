/*
 * Lays out the month as rows of seven cells. `monthWeeks` supplies the days, and `dayFlags` marks
 * them against today, the selection and the limits. The flags are worked out here, outside the
 * memoised `Cell`, so a new selection need not redraw the days whose flags and styles stay as they
 * were.
 */
import { useToday } from 'app/hooks/useToday';
import { formatDate } from 'app/utils/dates';
import { StyleSheet, View } from 'react-native';
import { Cell } from './Cell';
import type { CellsProps } from './calendarTypes';
import { dateFormats } from './dateFormats';
import { dayFlags } from './rules/dayFlags';
import { monthWeeks } from './rules/monthWeeks';

/**
 * `context` keeps the month, the selection and the limits, which is what `dayFlags` needs besides
 * today.
 */
export function Cells({
  weekStartsOn,
  cellsStyle,
  daysRowStyle,
  dayContainerStyle,
  dayStyles,
  disabledDayPick,
  DayComponent,
  onDayPress,
  ...context
}: CellsProps) {
  const today = useToday().toDate();
  const weeks = monthWeeks(context.currentMonth, weekStartsOn);
  return (
    <View style={cellsStyle}>
      {weeks.map((week) => (
        <View key={String(week[0])} style={[styles.row, daysRowStyle]}>
          {week.map((day) => (
            <Cell
              key={formatDate(day, dateFormats.cellsFormatKey)}
              {...dayStyles}
              {...dayFlags(day, { ...context, today })}
              midnight={day.getTime()}
              disabledDayPick={disabledDayPick}
              dayContainerStyle={dayContainerStyle}
              DayComponent={DayComponent}
              onDayPress={onDayPress}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
