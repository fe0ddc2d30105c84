import { useWhenInFront } from 'app/navigation/whenInFront';
import type { Dispatch, RefObject, SetStateAction } from 'react';
import type { FormErrors } from './FormErrors';
import { validateByField } from './validators';

interface Focusable {
  focus?: () => void;
}

interface IInputToolsOptions<State, Errors> {
  /** What has been typed, by field. */
  state: State;
  setInputState: Dispatch<SetStateAction<State>>;
  setErrors?: Dispatch<SetStateAction<Errors>>;
  refs: Partial<Record<string, RefObject<Focusable | null>>>;
  validateOnChange?: boolean;
}

/** Stores, validates and focuses the fields of one form. The state stays with the caller. */
export function useInputTools<State extends Record<keyof State, string>, Errors extends FormErrors = FormErrors>({
  state,
  setInputState,
  setErrors,
  refs,
  validateOnChange = false,
}: IInputToolsOptions<State, Errors>) {
  type Field = keyof State & string;
  const whenInFront = useWhenInFront();

  /**
   * Waits for the next frame, when a page that has just arrived or an input that was disabled can take the focus. Also
   * waits until this screen is in front, so as not to take the focus from an input of another screen.
   */
  function focusField(input?: Focusable | null): void {
    if (input?.focus) whenInFront(() => requestAnimationFrame(() => input.focus?.()));
  }

  function validateField(errors: Errors, value: string, field: Field): Errors {
    return { ...errors, [field]: validateByField(field, value) };
  }

  /** The errors of what is typed now: of every field that `errors` names, or of only one. Stores nothing. */
  function validateFields(errors: Errors, onlyField?: Field): Errors {
    const fields = onlyField ? [onlyField] : (Object.keys(errors) as Field[]);
    return fields.reduce((results, field) => validateField(results, state[field], field), errors);
  }

  function validateErrors(field: Field, value: string): void {
    setErrors?.((errors) => validateField(errors, value, field));
  }

  function onChangeText(field: Field, value: string): void {
    setInputState((entries) => ({ ...entries, [field]: value }));
    if (validateOnChange) validateErrors(field, value);
  }

  function focusInput(field?: string): void {
    if (field) focusField(refs[field]?.current);
  }

  return { onChangeText, validateErrors, validateFields, validateField, focusInput, focusField };
}
