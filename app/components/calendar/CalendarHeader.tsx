/*
 * Draws the title row: the month's name between two buttons that ask the caller to go back or
 * forward. It holds no month itself; the title arrives finished, and a press on an enabled button
 * goes to the handler it was given. Both buttons share one style and one optional replacement
 * component.
 */
import { unit } from 'mobile-ui/grid/unit';
import { memo } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { CalendarText } from './CalendarText';
import type { HeaderProps } from './calendarTypes';
import { colors } from './colors';
import { HeaderButton } from './HeaderButton';

/**
 * Read once as the module loads, not on rotation. It gives the title 1.75 of 3.75 parts of the row
 * (about 47%) on a short screen, else 1.4 of 3.4 (about 41%).
 */
const IS_SHORT_SCREEN = Dimensions.get('screen').height <= 768;

export const CalendarHeader = memo(function CalendarHeader({
  currentMonth,
  onPrevMonth,
  onNextMonth,
  disableLeftHeaderButton = false,
  disableRightHeaderButton = false,
  headerContainerStyle,
  headerTitleStyle,
  headerButtonStyle,
  HeaderButtonComponent,
}: HeaderProps) {
  const button = { style: headerButtonStyle, HeaderButtonComponent };
  return (
    <View style={[styles.row, headerContainerStyle]}>
      <View style={styles.before}>
        <HeaderButton {...button} type="prev" isOff={disableLeftHeaderButton} onPress={onPrevMonth} />
      </View>
      <View style={styles.title}>
        <CalendarText role="heading" aria-live="polite" style={headerTitleStyle}>
          {currentMonth}
        </CalendarText>
      </View>
      <View style={styles.after}>
        <HeaderButton {...button} type="next" isOff={disableRightHeaderButton} onPress={onNextMonth} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    margin: unit(1),
    paddingBottom: unit(1.2),
    borderBottomWidth: 1,
    borderBottomColor: colors.header.rule,
  },
  // In front of the title, because the button's press area reaches into it.
  before: { flex: 1, alignItems: 'flex-end', zIndex: 1 },
  title: { flex: IS_SHORT_SCREEN ? 1.75 : 1.4 },
  after: { flex: 1, alignItems: 'flex-start' },
});
