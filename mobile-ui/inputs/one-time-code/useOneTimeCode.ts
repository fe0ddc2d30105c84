import { mask } from 'app/utils/mask';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import type { TextInput, TextInputKeyPressEvent } from 'react-native';
import { ONE_TIME_CODE_LENGTH } from './ONE_TIME_CODE_LENGTH';

/** One of the four names, or any other text, which is then the separator itself. */
export type ConcatSeparatorType = 'empty' | 'dash' | 'underscore' | 'space' | (string & {});
export type OneTimeCodeFieldsRefs = (TextInput | null)[];

export interface IOneTimeCodeSetup {
  value: string;
  onChange: (code: string) => void;
  /** Called twice for one code when `value` had to be rewritten with its separators. */
  onCompletelyFilled?: (code: string) => unknown;
  concatSeparators?: ConcatSeparatorType;
  /** Receives the six native fields. */
  refs?: Ref<OneTimeCodeFieldsRefs>;
}

const SEPARATORS = new Map([
  ['empty', ''],
  ['dash', '-'],
  ['underscore', '_'],
  ['space', ' '],
]);

/** Spreads the caller's one text over six boxes, and moves the focus between them. */
export function useOneTimeCode({
  value,
  onChange,
  onCompletelyFilled,
  concatSeparators = 'empty',
  refs,
}: IOneTimeCodeSetup) {
  const separator = SEPARATORS.get(concatSeparators) ?? concatSeparators;
  const join = (characters: string) => [...characters.slice(0, ONE_TIME_CODE_LENGTH)].join(separator);
  const code = value.replaceAll(separator, '').slice(0, ONE_TIME_CODE_LENGTH);
  const joined = join(code);

  const fields = useRef<OneTimeCodeFieldsRefs>([]);
  useImperativeHandle(refs, () => fields.current, []);

  useEffect(() => {
    if (joined !== value) onChange(joined);
  });

  const reportWhenComplete = useEffectEvent(() => {
    if (code.length === ONE_TIME_CODE_LENGTH) onCompletelyFilled?.(joined);
  });
  useEffect(() => reportWhenComplete(), [joined, value]);

  function focus(position: number) {
    fields.current[Math.min(Math.max(position, 0), ONE_TIME_CODE_LENGTH - 1)]?.focus();
  }

  function write(position: number, text: string) {
    const digits = mask.digits(text);
    onChange(join(code.slice(0, position) + digits));
    focus(digits ? position + digits.length : position - 1);
  }

  function pressKey(position: number, event: TextInputKeyPressEvent) {
    if (event.nativeEvent.key !== 'Backspace') return;
    // A browser would go on to delete in the box that has the focus by then.
    event.preventDefault?.();
    if (code[position]) write(position, '');
    else focus(position - 1);
  }

  const boxes = Array.from({ length: ONE_TIME_CODE_LENGTH }, (_, position) => ({
    value: code.charAt(position),
    tabindex: position,
    ref(field: TextInput | null) {
      fields.current[position] = field;
    },
    onChangeText: (text: string) => write(position, text),
    onKeyPress: (event: TextInputKeyPressEvent) => pressKey(position, event),
  }));

  return { joined, boxes };
}
