import { CountryUpperCase } from 'app/config/account/countries';
import { HttpRequestError } from 'app/config/http-errors/legacy-http/HttpRequestError';
import { I18n } from 'app/config/translations/I18n';
import { LocaleService } from 'app/services/locale/LocaleService';
import { isRecord } from 'app/utils/isRecord';

export type ReceiptType = 'receipt' | 'declaration';
export type FieldId = 'displayName' | 'fiscalId';
/** The empty text means that there is no error. */
export type FieldError = 'empty' | 'invalid' | '';
export type ReceiptForm = Record<FieldId, string>;

/** From a refusal for lack of data: for each field, whether it is there. */
type Flags = Record<string, unknown>;

const PROFESSIONAL_DATA = [
  ['address', 'ADDRESS'],
  ['displayName', 'DISPLAY_NAME'],
  ['fiscalId', 'FISCAL_ID'],
  ['license', 'LICENSE'],
  ['region', 'REGION'],
  ['signature', 'SIGNATURE'],
  ['type', 'TYPE'],
] as const;

export function formatFiscalId(text: string | null | undefined, country?: string | null): string {
  return text && country === CountryUpperCase.Brazil ? LocaleService.applyMask(text) : (text ?? '');
}

function validateName(name: string): FieldError {
  if (!name) return 'empty';
  return name.split(' ')[1] ? '' : 'invalid';
}

function validateFiscalId(text: string, country?: string | null): FieldError {
  if (!text) return 'empty';
  return country !== CountryUpperCase.Brazil || LocaleService.documentValidate(text, country) ? '' : 'invalid';
}

export function validateReceiptForm(form: ReceiptForm, country?: string | null): Record<FieldId, FieldError> {
  return { displayName: validateName(form.displayName), fiscalId: validateFiscalId(form.fiscalId, country) };
}

/** Whose data a receipt lacks: the professional's or the user's. Nobody's after any other failure. */
export function readLackOfData(error: unknown): { professional?: Flags; profile?: Flags } {
  const data = error instanceof HttpRequestError && error.json.statusCode === 422 ? error.json.data : undefined;
  const flagsOf = (side: unknown) => (isRecord(side) ? side : undefined);
  return { professional: flagsOf(data?.professional), profile: flagsOf(data?.profile) };
}

export function stringifyMissingFields(flags: Flags): string {
  return PROFESSIONAL_DATA.filter(([flag]) => !flags[flag])
    .map(([, key]) => I18n.t(`SESSION.RECEIPT.MISSING_FIELDS.${key}`))
    .join(', ');
}

export function getFieldLabel(field: FieldId): string {
  return I18n.t(field === 'displayName' ? 'SESSION.RECEIPT.FORM.FIELDS.NAME' : 'SESSION.RECEIPT.FORM.FIELDS.FISCAL_ID');
}

export function getErrorMessage(field: FieldId, error: FieldError): string | undefined {
  if (!error) return undefined;
  const invalid = field === 'displayName' ? 'INVALID_NAME' : 'INVALID';
  return I18n.t(`SESSION.RECEIPT.FORM.ERRORS.${error === 'empty' ? 'EMPTY' : invalid}`, {
    fieldLabel: getFieldLabel(field).toLowerCase(),
  });
}
