import { useInputRefs } from 'app/components/forms/useInputRefs';
import type { Dispatch, SetStateAction } from 'react';
import type { TextInputKeyPressEvent } from 'react-native';
import {
  type BirthdateParts,
  completeDatePart,
  DATE_PARTS,
  type DatePart,
  maskDatePart,
  PART_LENGTH,
} from './birthdateParts';

/** Makes day, month and year feel like one input: the focus moves on as each fills, and back as each empties. */
export function useBirthdateFields(
  parts: BirthdateParts,
  setParts: Dispatch<SetStateAction<BirthdateParts>>,
  onSubmit: () => unknown,
) {
  const refs = useInputRefs(DATE_PARTS);
  const focus = (part?: DatePart) => part && refs[part].current?.focus();
  const firstIncomplete = DATE_PARTS.find((part) => parts[part].length < PART_LENGTH[part]);

  function edit(part: DatePart, change: (digits: string) => string) {
    setParts((current) => ({ ...current, [part]: change(current[part]) }));
  }

  const fields = DATE_PARTS.map((part, place) => {
    const previous = DATE_PARTS[place - 1];
    const next = DATE_PARTS[place + 1];
    const input = {
      ref: refs[part],
      value: parts[part],
      maxLength: PART_LENGTH[part],
      onBlur: () => edit(part, (digits) => completeDatePart(part, digits)),
      onChangeText(text: string) {
        const digits = maskDatePart(part, text);
        edit(part, () => digits);
        if (digits.length === PART_LENGTH[part]) focus(next);
      },
      onKeyPress(event: TextInputKeyPressEvent) {
        if (event.nativeEvent.key !== 'Backspace' || parts[part] || !previous) return;
        // A browser would go on to delete in the field that has the focus by then.
        event.preventDefault?.();
        edit(previous, (digits) => digits.slice(0, -1));
        focus(previous);
      },
      onSubmitEditing() {
        if (next || firstIncomplete) focus(next ?? firstIncomplete);
        else onSubmit();
      },
    };
    return { part, input };
  });

  return { fields, focusFirstOpenField: () => focus(firstIncomplete ?? 'day') };
}
