import { EMAIL_REGEX } from 'app/config/account/accountFormRules';

export interface DependentFields {
  plan: string;
  name: string;
  email: string;
  phone: string;
}

const FULL_NAME = /^[\p{L}\p{M}]+([ '’-][\p{L}\p{M}]+)*$/u;

/** For each field, the key of what is wrong with it, if anything. */
export function findFaults({ plan, name, email, phone }: DependentFields, isPhoneComplete: boolean) {
  return {
    plan: plan ? undefined : 'EMPTY_PLAN',
    name: FULL_NAME.test(name) ? undefined : name ? 'INVALID_NAME' : 'EMPTY_NAME',
    email: EMAIL_REGEX.test(email) ? undefined : email ? 'INVALID_EMAIL' : 'EMPTY_EMAIL',
    phone: phone && isPhoneComplete ? undefined : 'INCOMPLETE_ERROR_MESSAGES',
  } as const;
}

export const toCellphone = (diallingCode: string, shownNumber: string) =>
  `${diallingCode} ${shownNumber.replace(/[()]/g, '')}`;
