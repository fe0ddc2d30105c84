import { validateBirthday } from 'app/components/forms/validators';
import { EMAIL_REGEX, PASSWORD_MIN_LENGTH } from 'app/config/account/accountFormRules';
import { I18n } from 'app/config/translations/I18n';

const EMAIL = { texts: 'EMAIL', isValid: (text: string) => EMAIL_REGEX.test(text) };
const PASSWORD = { texts: 'PASSWORD', isValid: (text: string) => text.length >= PASSWORD_MIN_LENGTH };

const RULES = {
  birthdate: { texts: 'BIRTHDAY', isValid: (text: string, now: Date) => !validateBirthday(text, now) },
  // The phone input checks whether the number is complete, since it knows the country.
  phoneNumber: { texts: 'PHONE_NUMBER', isValid: () => true },
  currentEmail: EMAIL,
  newEmail: EMAIL,
  password: PASSWORD,
  confirmPassword: PASSWORD,
};

export type RecoveryField = keyof typeof RULES;

/** What is wrong with a field of the account recovery, if anything. A mask without characters, as in "//", is empty. */
export function validateInput(field: RecoveryField, text: string, now = new Date()): string | undefined {
  const { texts, isValid } = RULES[field];
  const message = (fault: string) => I18n.t(`ACCOUNT_RECOVERY.ACCOUNT_VALIDATION.FORM_VALIDATION.${texts}.${fault}`);
  if (!/[a-z0-9]/i.test(text)) return message('EMPTY');
  return isValid(text, now) ? undefined : message('INVALID');
}
