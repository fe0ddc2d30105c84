import type { IDateTimePickerProps } from 'app/platform/DateTimePicker';
import { useState } from 'react';
import { IOSDatePicker } from './IOSDatePicker';

/** A browser has no date dialog. The iOS tray stands in and, like the dialog, reports once: set or dismissed. */
export function AndroidDatePicker({ value, onChange, ...pickerProps }: IDateTimePickerProps) {
  const [draft, setDraft] = useState(value);
  const dismiss = () => onChange({ type: 'dismissed' });
  return (
    <IOSDatePicker
      {...pickerProps}
      visible
      value={draft}
      onChange={(_event, date) => date && setDraft(date)}
      donePress={() => onChange({ type: 'set' }, draft)}
      cancelPress={dismiss}
      onOverlayPress={dismiss}
    />
  );
}
