import NativePicker from '@react-native-community/datetimepicker';
import { useEffect, useRef, useState } from 'react';
import type { IDateTimePickerProps } from './DateTimePicker';

/** The inline spinner on iOS; on Android a dialog that opens when this mounts. */
export function DateTimePicker({ onChange, ...props }: IDateTimePickerProps) {
  const latest = useRef(onChange);
  useEffect(() => {
    latest.current = onChange;
  });
  // Android opens its dialog anew whenever a handler changes, and loses what was picked so far.
  const [handlers] = useState(() => ({
    onValueChange: (_event: unknown, date: Date) => latest.current({ type: 'set' }, date),
    onDismiss: () => latest.current({ type: 'dismissed' }),
  }));
  // The tray is white and the app speaks Portuguese, whatever the phone is set to.
  return <NativePicker {...props} {...handlers} locale="pt-BR" themeVariant="light" />;
}
