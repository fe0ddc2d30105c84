import { I18n } from 'app/config/translations/I18n';
import type { ErrorCodeEntry, FormErrors, FormName } from './FormErrors';
import { formErrorCatalogue } from './formErrorCatalogue';
import { getIsErrorMessage } from './getIsErrorMessage';

type Errors = FormErrors | undefined;

/** The text of a field's error. A listed code of "general" gives its whole entry instead, which may hold a link. */
export function getErrorMessage(form: FormName, errors: Errors, field: 'general'): string | ErrorCodeEntry | undefined;
export function getErrorMessage(form: FormName, errors: Errors, field: string): string | undefined;
export function getErrorMessage(form: FormName, errors: Errors, field: string): string | ErrorCodeEntry | undefined {
  const error = errors?.[field];
  const texts = formErrorCatalogue[form][field];
  if (!error || !texts) return undefined;

  const entry = getIsErrorMessage(form, error, field);
  if (entry && field === 'general') return entry;
  return I18n.t(entry?.i18n ?? texts.defaultMessage) || undefined;
}
