import type { DateTimePickerMode } from 'app/platform/DateTimePicker';

export const DatePikerFormatters: Record<DateTimePickerMode, string> = {
  date: 'L',
  time: 'LT',
  datetime: 'L LT',
  countdown: 'h:mm:ss',
};
