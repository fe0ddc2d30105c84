import { createRef, type RefObject, useState } from 'react';
import type { TextInput } from 'react-native';

type InputRefs<Field extends string> = Record<Field, RefObject<TextInput | null>>;

/** One ref for the input of each field, made once: the `refs` of `useInputTools`. */
export function useInputRefs<Field extends string>(fields: readonly Field[]): InputRefs<Field> {
  const [refs] = useState(() => Object.fromEntries(fields.map((field) => [field, createRef<TextInput>()])));
  return refs as InputRefs<Field>;
}
