import { EMAIL_REGEX } from 'app/config/account/accountFormRules';

/** True for a well-formed address. Its namesake among the sign-up's validators answers the other way round. */
export function validateEmail(text: string): boolean {
  return EMAIL_REGEX.test(text);
}
