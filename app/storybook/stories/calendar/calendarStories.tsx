import { Calendar } from 'app/components/calendar/Calendar';
import { Titled } from 'app/storybook/Titled';
import { dayjs } from 'app/utils/dates';
import { useState } from 'react';

export function CalendarSingleStory() {
  return <SingleDay subtitle="Single-select variation" />;
}

export function CalendarDisabledPastStory() {
  return <SingleDay subtitle="Disabled past days" minDate={new Date()} />;
}

function SingleDay({ subtitle, minDate }: { subtitle: string; minDate?: Date }) {
  const [date, setDate] = useState<Date | null>(() => new Date());
  return (
    <Titled title="Calendar" subtitle={subtitle}>
      <Calendar.Picker
        selectedType="single"
        minDate={minDate}
        selectedDate={date}
        onSelected={({ selected }) => setDate(selected)}
      />
    </Titled>
  );
}

export function CalendarMultiStory() {
  const [[start, end], setRange] = useState<(Date | null)[]>(() => [new Date(), dayjs().add(2, 'day').toDate()]);
  return (
    <Titled title="Calendar" subtitle="Multi-select variation">
      <Calendar.Picker
        selectedType="single-range"
        startSelectedDate={start}
        endSelectedDate={end}
        onSelected={({ selectedStart, selectedEnd }) => setRange([selectedStart, selectedEnd])}
      />
    </Titled>
  );
}
