import type { TranslationKey } from 'app/config/translations/TranslationKey';

export type FormName = 'signup' | 'login' | 'personalData' | 'b2bActivation';

/** What a validator answered, or the code with which a server refused. */
export type FieldError = boolean | string | undefined;

/** The errors of a form by field. "general" holds those that belong to no input. */
export type FormErrors<Field extends string = string> = Partial<Record<Field, FieldError>>;

export interface ErrorCodeEntry {
  code: string;
  i18n: TranslationKey;
  /** Opens or installs the professionals' app. */
  readonly officeUrl?: string;
}

export interface FieldErrorTexts {
  /** For an error that none of the codes names. */
  defaultMessage: TranslationKey;
  codes: ErrorCodeEntry[];
}
