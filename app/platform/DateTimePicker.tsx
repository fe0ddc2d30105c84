import { dayjs } from 'app/utils/dates';
import type { CSSProperties } from 'react';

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
  minuteInterval?: 1 | 5 | 10 | 15 | 30;
  /** On phones only. */
  display?: 'default' | 'spinner';
  textColor?: string;
  accentColor?: string;
  accessibilityLabel?: string;
  testID?: string;
}

const DAY = ['date', 'month', 'year'] as const;
const TIME = ['hour', 'minute'] as const;
const FIELDS = { date: DAY, time: TIME, datetime: [...DAY, ...TIME], countdown: TIME };

type Field = (typeof FIELDS.datetime)[number];

const FIRST_YEAR = 1900;
const LAST_YEAR = 2100;

/**
 * One list for each wheel of a phone's spinner. The browser's own date and time fields follow the language of its
 * menus, whatever the page says, and so would put the month first and add "AM".
 */
export function DateTimePicker(props: IDateTimePickerProps) {
  const { value, mode = 'date', minimumDate, maximumDate, onChange } = props;
  const fieldNames = new Intl.DisplayNames('pt-BR', { type: 'dateTimeField' });

  function choose(field: Field, choice: number) {
    const chosen = dayjs(value).set(field, choice).valueOf();
    const notTooEarly = Math.max(chosen, minimumDate?.getTime() ?? chosen);
    onChange({ type: 'set' }, new Date(Math.min(notTooEarly, maximumDate?.getTime() ?? notTooEarly)));
  }

  return (
    <fieldset
      aria-label={props.accessibilityLabel}
      data-testid={props.testID}
      style={{ ...ROW, color: props.textColor }}
    >
      {FIELDS[mode].map((field) => (
        <label key={field} style={COLUMN}>
          {fieldNames.of(field === 'date' ? 'day' : field)}
          <select
            value={dayjs(value).get(field)}
            style={{ ...LIST, outlineColor: props.accentColor }}
            onChange={({ target }) => choose(field, Number(target.value))}
          >
            {choicesOf(field, props).map((choice) => (
              <option key={choice} value={choice}>
                {field === 'month' ? dayjs().month(choice).format('MMMM') : String(choice).padStart(2, '0')}
              </option>
            ))}
          </select>
        </label>
      ))}
    </fieldset>
  );
}

function choicesOf(field: Field, { value, minimumDate, maximumDate, minuteInterval = 1 }: IDateTimePickerProps) {
  switch (field) {
    case 'date':
      return range(1, dayjs(value).daysInMonth());
    case 'month':
      return range(0, 11);
    case 'year':
      return range(minimumDate?.getFullYear() ?? FIRST_YEAR, maximumDate?.getFullYear() ?? LAST_YEAR);
    case 'hour':
      return range(0, 23);
    case 'minute':
      return range(0, 59).filter((minute) => minute % minuteInterval === 0 || minute === value.getMinutes());
  }
}

function range(first: number, last: number): number[] {
  return Array.from({ length: last - first + 1 }, (_, index) => first + index);
}

const ROW: CSSProperties = { display: 'flex', flexWrap: 'wrap', justifyContent: 'center', gap: 8, border: 0 };

const COLUMN: CSSProperties = {
  display: 'grid',
  gap: 4,
  font: '14px FiraSans-Regular, sans-serif',
  textTransform: 'capitalize',
};

const LIST: CSSProperties = {
  height: 48,
  padding: '0 12px',
  border: '1px solid lightgray',
  borderRadius: 8,
  background: 'white',
  color: 'inherit',
  font: '20px FiraSans-Regular, sans-serif',
};
