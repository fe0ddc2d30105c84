import { assignErrorToField } from './assignErrorToField';
import type { FormErrors, FormName } from './FormErrors';

/** Calls `setErrors` once, with the previous errors and the server's code under the field that it belongs to. */
export function getFormError<Errors extends FormErrors>(
  form: FormName,
  code: string | undefined,
  prevErrors: Errors,
  setErrors: (errors: Errors) => void,
  onNotFound?: () => void,
): void {
  assignErrorToField(form, code, (field) => setErrors({ ...prevErrors, [field]: code }), onNotFound);
}
