import { DateTimePicker, type IDateTimePickerProps } from 'app/platform/DateTimePicker';
import { TestIDS } from './TestIDS';

/** The system's dialog, open for as long as this is mounted. */
export function AndroidDatePicker(props: IDateTimePickerProps) {
  return <DateTimePicker {...props} testID={TestIDS.Picker} />;
}
