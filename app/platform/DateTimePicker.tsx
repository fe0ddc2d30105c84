import { dayjs, formatDate } from 'app/utils/dates';
import type { ChangeEvent, CSSProperties } from 'react';

/** Android knows "date" and "time" only. */
export type DateTimePickerMode = 'date' | 'time' | 'datetime' | 'countdown';

export interface IDateTimePickerEvent {
  /** Only Android's dialog is ever dismissed. */
  type: 'set' | 'dismissed';
}

export interface IDateTimePickerProps {
  value: Date;
  mode?: DateTimePickerMode;
  onChange: (event: IDateTimePickerEvent, date?: Date) => void;
  minimumDate?: Date;
  maximumDate?: Date;
  /** On phones only. */
  minuteInterval?: 1 | 5 | 10 | 15 | 30;
  display?: 'default' | 'spinner';
  textColor?: string;
  accentColor?: string;
  accessibilityLabel?: string;
  testID?: string;
}

const DAY = 'YYYY-MM-DD';
const TIME = 'HH:mm';

const INPUTS = {
  date: { type: 'date', pattern: DAY },
  time: { type: 'time', pattern: TIME },
  datetime: { type: 'datetime-local', pattern: `${DAY}T${TIME}` },
  countdown: { type: 'time', pattern: TIME },
};

/** The browser's own date or time field, in the place of a phone's spinner. */
export function DateTimePicker(props: IDateTimePickerProps) {
  const { value, mode = 'date', minimumDate, maximumDate, onChange } = props;
  const { type, pattern } = INPUTS[mode];
  const write = (date?: Date) => date && formatDate(date, pattern);

  function report({ target }: ChangeEvent<HTMLInputElement>) {
    // Half typed, or out of bounds.
    if (!target.validity.valid) return;
    const day = type === 'time' ? `${formatDate(value, DAY)}T` : '';
    const time = type === 'date' ? `T${formatDate(value, TIME)}` : '';
    onChange({ type: 'set' }, dayjs(day + target.value + time).toDate());
  }

  return (
    <input
      type={type}
      required
      defaultValue={write(value)}
      min={write(minimumDate) ?? (type === 'time' ? undefined : write(EARLIEST))}
      max={write(maximumDate) ?? (type === 'time' ? undefined : write(LATEST))}
      aria-label={props.accessibilityLabel}
      data-testid={props.testID}
      style={{ ...LOOK, color: props.textColor, outlineColor: props.accentColor }}
      onChange={report}
    />
  );
}

// Without bounds a year counts from its first digit on, and may have six.
const EARLIEST = new Date(1900, 0, 1);
const LATEST = new Date(2100, 11, 31);

const LOOK: CSSProperties = {
  padding: '12px 16px',
  border: '1px solid lightgray',
  borderRadius: 8,
  font: '24px FiraSans-Regular, sans-serif',
};
