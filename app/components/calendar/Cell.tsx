import { formatDate } from 'app/utils/dates';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CellsProps, IDayFlags, IDayStyles } from './calendarTypes';
import { createProps } from './createProps';
import { Day } from './Day';
import { dateFormats } from './dateFormats';

interface ICellProps
  extends IDayFlags,
    IDayStyles,
    Pick<CellsProps, 'disabledDayPick' | 'dayContainerStyle' | 'DayComponent' | 'onDayPress'> {
  /** A number, since two equal `Date` objects would not count as equal props. */
  midnight: number;
}

// The compiler does not memoise the single elements of a list.
export const Cell = memo(function Cell({ midnight, disabledDayPick, DayComponent, onDayPress, ...props }: ICellProps) {
  const { grid, day: dayStyles, rest: flags } = createProps(props);
  const day = {
    ...flags,
    day: new Date(midnight),
    date: formatDate(midnight, dateFormats.cellsFormat),
    onPress: () => onDayPress(new Date(midnight)),
  };
  return (
    <View style={[styles.cell, grid.dayContainerStyle]}>
      {DayComponent ? <DayComponent {...day} /> : <Day {...day} {...dayStyles} disabledDayPick={disabledDayPick} />}
    </View>
  );
});

const styles = StyleSheet.create({ cell: { flex: 1, alignItems: 'stretch' } });
