import { BottomCalendar, type IBottomCalendarHandle } from 'app/components/calendar/BottomCalendar';
import { Calendar } from 'app/components/calendar/Calendar';
import type { CalendarPickerProps, ISelectionReport } from 'app/components/calendar/calendarTypes';
import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { dayjs, formatDate } from 'app/utils/dates';
import { Color } from 'mobile-ui/colors/Color';
import { Button } from 'mobile-ui/corvel/Button';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

const dayOfThisMonth = (day: number) => dayjs().date(day).toDate();
const DAYS_OFF = [16, 17].map(dayOfThisMonth);
const WEEKDAYS = ['dom', 'seg', 'ter', 'qua', 'qui', 'sex', 'sáb'];

export function CalendarVariantsStory() {
  const bottomCalendar = useRef<IBottomCalendarHandle>(null);
  const [date, setDate] = useState(() => dayjs());

  return (
    <View style={styles.page}>
      <Story>
        <Section title="Bottom calendar">
          <Button
            size="lg"
            variant="outline"
            text={date.format('ddd, D [de] MMMM')}
            onPress={() => bottomCalendar.current?.toggle()}
          />
        </Section>
        <PickerSample
          title="One day, within limits"
          highlightToday
          minDate={dayOfThisMonth(8)}
          maxDate={dayjs().add(1, 'month').date(20).toDate()}
        />
        <PickerSample
          title="Range, which cannot cross days off"
          selectedType="range"
          disabledDates={DAYS_OFF}
          dayDisabledParticularTextStyle={styles.dayOff}
        />
        <Section title="To look at only, from Sunday, with its own styles" style={styles.card}>
          <Calendar
            weekStartsOn={0}
            weekdays={WEEKDAYS}
            startSelectedDate={dayOfThisMonth(9)}
            endSelectedDate={dayOfThisMonth(18)}
            dayStartSelectedStyle={styles.soft}
            dayIntermediateSelectedStyle={styles.soft}
            dayEndSelectedStyle={styles.soft}
            daySelectedTextStyle={styles.onSoft}
          />
        </Section>
      </Story>
      <BottomCalendar ref={bottomCalendar} date={date} onSelectScheduleDate={setDate} />
    </View>
  );
}

function PickerSample({ title, ...pickerProps }: CalendarPickerProps & { title: string }) {
  const [report, setReport] = useState<ISelectionReport>();
  const days = [report?.selected, report?.selectedStart, report?.selectedEnd];
  const picked = days.flatMap((day) => (day ? formatDate(day, 'D [de] MMMM') : [])).join(' a ');

  return (
    <Section title={title} style={styles.card}>
      <Calendar.Picker {...pickerProps} onSelected={setReport} />
      <Text.Body2 align="center" color={Color.Text.MediumGray}>
        {picked || 'Escolha um dia'}
      </Text.Body2>
    </Section>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, width: '100%' },
  card: { paddingHorizontal: unit(1) },
  dayOff: { textDecorationLine: 'line-through' },
  soft: { backgroundColor: Color.Majorelle[100] },
  onSoft: { color: Color.Majorelle[700] },
});
