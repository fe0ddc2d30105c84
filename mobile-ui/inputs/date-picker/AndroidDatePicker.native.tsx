import { DateTimePicker, type IDateTimePickerProps } from 'app/platform/DateTimePicker';
import { TestIDS } from './TestIDS';

// Android has these two dialogs only, and the picker throws on closing any other.
const DIALOGS = { date: 'date', datetime: 'date', time: 'time', countdown: 'time' } as const;

/** The system's dialog, open for as long as this is mounted. */
export function AndroidDatePicker({ mode = 'date', ...props }: IDateTimePickerProps) {
  return <DateTimePicker {...props} mode={DIALOGS[mode]} testID={TestIDS.Picker} />;
}
