/*
 * Draws one day: a press area around a mark, with the day's number inside. The flags pick the
 * styles of mark and number, and each built-in style is followed by the caller's style for the
 * same state, which can therefore override it.
 */
import { unit } from 'mobile-ui/grid/unit';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { StyleSheet, View } from 'react-native';
import { CalendarText } from './CalendarText';
import type { DayProps } from './calendarTypes';
import { colors } from './colors';
import { spokenDay } from './rules/spokenDay';

/** The whole cell takes the press, however small the mark in it is. */
export function Day(props: DayProps) {
  // A day of a neighbouring month stays blank, while the cell around it still holds its column.
  if (props.isNotSameMonthDate) return null;
  return (
    <Touchable
      accessibilityLabel={spokenDay(props.day, props)}
      aria-selected={props.isSelectedDate}
      disabled={props.isDisabledDate || props.disabledDayPick}
      behavior="opacity"
      style={styles.pressArea}
      onPress={props.onPress}
    >
      <View style={markStyle(props)}>
        <CalendarText weight="500" style={numberStyle(props)}>
          {props.date}
        </CalendarText>
      </View>
    </Touchable>
  );
}

/**
 * Later styles win. A highlighted today inside a range first gets the 5-unit ring, then `band`
 * restores the full width and square corners. As the single selected day it shrinks from 5 to 4.3
 * units.
 */
function markStyle(day: DayProps) {
  return [
    styles.mark,
    day.dayStyle,
    day.highlightToday && day.isToday && [styles.todayRing, day.todayStyle],
    day.isSelectedDate && day.daySelectedStyle,
    day.isSingleSelectedDate && [styles.circle, day.daySingleSelectedStyle],
    day.isStartSelectedDate && [styles.startCap, day.dayStartSelectedStyle],
    day.isEndSelectedDate && [styles.endCap, day.dayEndSelectedStyle],
    day.isIntermediateSelectedDate && [styles.band, day.dayIntermediateSelectedStyle],
    day.isDisabledDate && day.dayDisabledStyle,
    day.isDisabledParticularDate && day.dayDisabledParticularStyle,
  ];
}

/**
 * Selected comes last, so a day both disabled and selected takes the selected colour.
 */
function numberStyle(day: DayProps) {
  return [
    day.dayTextStyle,
    day.isToday && day.todayTextStyle,
    day.isDisabledDate && [styles.disabledNumber, day.dayDisabledTextStyle],
    day.isDisabledParticularDate && day.dayDisabledParticularTextStyle,
    day.isSelectedDate && [styles.selectedNumber, day.daySelectedTextStyle],
  ];
}

/**
 * Half of the 5-unit height, so the two ends of a range are half circles.
 */
const RADIUS = unit(2.5);
/**
 * One unit lower than the 6-unit mark, which leaves a gap between the rows of a long range.
 */
const filled = { height: unit(5), backgroundColor: colors.day.selection };

const styles = StyleSheet.create({
  pressArea: { minHeight: unit(6), alignItems: 'center', justifyContent: 'center' },
  mark: { width: '100%', height: unit(6), alignItems: 'center', justifyContent: 'center' },
  todayRing: {
    width: unit(5),
    height: unit(5),
    borderRadius: RADIUS,
    borderWidth: 1,
    borderColor: colors.day.selection,
  },
  circle: { ...filled, width: unit(4.3), height: unit(4.3), borderRadius: RADIUS },
  startCap: { ...filled, borderTopLeftRadius: RADIUS, borderBottomLeftRadius: RADIUS },
  endCap: { ...filled, borderTopRightRadius: RADIUS, borderBottomRightRadius: RADIUS },
  band: { ...filled, width: '100%', borderRadius: 0 },
  disabledNumber: { color: colors.day.disabledText },
  selectedNumber: { color: colors.day.selectedText },
});
