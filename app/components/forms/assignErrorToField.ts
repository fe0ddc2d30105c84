import type { FormName } from './FormErrors';
import { formErrorCatalogue } from './formErrorCatalogue';
import { getIsErrorMessage } from './getIsErrorMessage';

/** Tells `onField` which field a server's code belongs to. If no field lists it: "general", and `onNotFound` runs. */
export function assignErrorToField(
  form: FormName,
  code: string | undefined,
  onField: (field: string) => void,
  onNotFound?: () => void,
): void {
  const field = Object.keys(formErrorCatalogue[form]).find((name) => getIsErrorMessage(form, code, name));
  onField(field ?? 'general');
  if (!field) onNotFound?.();
}
