import { monthWeeks } from 'app/components/calendar/rules/monthWeeks';
import { weekdayLabels } from 'app/components/calendar/rules/weekdayLabels';
import { useToday } from 'app/hooks/useToday';
import { monthsBefore, recordsOfDay, toDayText } from 'app/screens/moodtracker/diaryDates';
import { keyDayExtractor } from 'app/store/mood-tracker-diary/diaryKeys';
import type { MoodDiary } from 'app/store/mood-tracker-diary/moodTrackerDiaryRootReducer';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';
import { DiaryDay } from './DiaryDay';

interface IMonthPageProps {
  monthsBack: number;
  diary?: MoodDiary;
  selectedDate: string;
  onSelect: (day: string) => void;
}

export const WEEKDAYS_HEIGHT = unit(4);

/** One month in whole weeks. The days of the neighbouring months show their records too. */
export function MonthPage({ monthsBack, diary, selectedDate, onSelect }: IMonthPageProps) {
  const today = useToday().toDate();
  const month = monthsBefore(today, monthsBack);
  return (
    <View testID="MoodTrackerCalendar.Calendar">
      <View aria-hidden style={[styles.row, styles.weekdays]}>
        {weekdayLabels(0).map((initial, weekday) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the initials repeat, and their places never change.
          <Text.Subhead key={weekday} align="center" color={Color.Text.SlateGray} style={styles.cell}>
            {initial}
          </Text.Subhead>
        ))}
      </View>
      <View testID="CalendarCells.CellsContainer">
        {monthWeeks(month, 0).map((week) => (
          <View key={String(week[0])} style={styles.row}>
            {week.map((day) => {
              const key = keyDayExtractor(day);
              const text = toDayText(day);
              return (
                <View key={key} style={styles.cell} testID={`CalendarCells.CellContainer-${key}`}>
                  <DiaryDay
                    day={text}
                    records={recordsOfDay(diary, day)}
                    isSelected={text === selectedDate}
                    isFuture={day > today}
                    isSameMonth={day.getMonth() === month.getMonth()}
                    onPress={onSelect}
                  />
                </View>
              );
            })}
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  weekdays: { height: WEEKDAYS_HEIGHT, alignItems: 'center' },
  cell: { flex: 1, alignItems: 'center' },
});
