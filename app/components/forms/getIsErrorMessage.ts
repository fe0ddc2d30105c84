import type { ErrorCodeEntry, FieldError, FormName } from './FormErrors';
import { formErrorCatalogue } from './formErrorCatalogue';

/** The catalogue's entry for a code, if this field lists it. */
export function getIsErrorMessage(form: FormName, code: FieldError, field: string): ErrorCodeEntry | undefined {
  return formErrorCatalogue[form][field]?.codes.find((entry) => entry.code === code);
}
