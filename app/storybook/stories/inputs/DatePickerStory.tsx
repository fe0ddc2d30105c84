import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { VelmoriDatePicker } from 'mobile-ui/inputs/VelmoriDatePicker';
import { useState } from 'react';

export function DatePickerStory() {
  const [date, setDate] = useState(() => new Date());
  const [time, setTime] = useState(date);
  const placeholder = 'Selectione uma data';
  return (
    <Story>
      <Section title="Date Picker">
        <VelmoriDatePicker
          label="Date Picker"
          placeholder={placeholder}
          mode="date"
          value={date}
          onChange={(_event, chosen) => chosen && setDate(chosen)}
        />
      </Section>
      <Section title="Time Picker">
        <VelmoriDatePicker
          label="Time Picker"
          placeholder={placeholder}
          mode="time"
          value={time}
          onChange={(_event, chosen) => chosen && setTime(chosen)}
        />
      </Section>
    </Story>
  );
}
