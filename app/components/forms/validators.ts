import {
  EMAIL_REGEX,
  MAX_BIRTHDAY_YEARS,
  MIN_BIRTHDAY_YEARS,
  NAME_MIN_LENGTH,
  PASSWORD_MIN_LENGTH,
} from 'app/config/account/accountFormRules';
import { CountryLowerCase } from 'app/config/account/countries';
import { LocaleService } from 'app/services/locale/LocaleService';
import { dayjs, parseDate } from 'app/utils/dates';

/** A field's error: `false` for none, `true` for a value that is wrong, a code of the catalogue for a missing one. */
export type ValidationResult = boolean | 'empty' | 'empty-fiscalId' | 'empty-foreignFiscalId';

type Value = string | null | undefined;

const FOREIGN_FISCAL_ID_MIN_LENGTH = 2;

export function validateEmail(email?: Value): ValidationResult {
  return email ? !EMAIL_REGEX.test(email) : 'empty';
}

/** Checks only the length. The server decides whether the password is strong enough. */
export function validatePassword(password?: Value): ValidationResult {
  return password ? password.length < PASSWORD_MIN_LENGTH : 'empty';
}

export function validateName(name?: Value): ValidationResult {
  return name ? name.length < NAME_MIN_LENGTH : 'empty';
}

export function validateBirthday(text?: Value, now = new Date()): ValidationResult {
  if (!text) return 'empty';
  const birthday = parseDate(text, 'DD/MM/YYYY');
  if (!birthday) return true;
  const yearsAgo = (years: number) => dayjs(now).subtract(years, 'year');
  return birthday.isBefore(yearsAgo(MAX_BIRTHDAY_YEARS)) || birthday.isAfter(yearsAgo(MIN_BIRTHDAY_YEARS));
}

function validateFiscalId(fiscalId: Value): ValidationResult {
  return fiscalId ? !LocaleService.documentValidate(fiscalId, CountryLowerCase.Brazil) : 'empty-fiscalId';
}

function validateCountry(country: Value): ValidationResult {
  return country ? false : 'empty';
}

function validateForeignFiscalId(fiscalId: Value): ValidationResult {
  return fiscalId ? fiscalId.length < FOREIGN_FISCAL_ID_MIN_LENGTH : 'empty-foreignFiscalId';
}

const validatorsByField = new Map<string, (value: Value) => ValidationResult>([
  ['name', validateName],
  ['email', validateEmail],
  ['password', validatePassword],
  ['birthdate', validateBirthday],
  ['fiscalId', validateFiscalId],
  ['country', validateCountry],
  ['foreignFiscalId', validateForeignFiscalId],
]);

/** A field without a rule is always valid. */
export function validateByField(field: string, value?: Value): ValidationResult {
  return validatorsByField.get(field)?.(value) ?? false;
}
