import { EMAIL_REGEX } from 'app/config/account/accountFormRules';
import { LocaleService } from 'app/services/locale/LocaleService';
import { checkoutTranslation } from '../checkoutTranslation';
import { type ItemData, TEXT_GROUPS, type TextKey } from './IBillingDataFormData';

interface PostalCodeRule {
  validateInput(text: string): boolean;
}

type Verdict = Partial<Pick<ItemData, 'valid' | 'error'>>;

/** What to change in the entry. A postal code of the right form gets no verdict: only its lookup makes it valid. */
export function validateInput(key: TextKey, text: string, country: string, postalCodes?: PostalCodeRule): Verdict {
  const group: string = TEXT_GROUPS[key];
  const wrong = (problem: string) => ({
    valid: false,
    error: checkoutTranslation(`BILLING_DATA.FORM.${group}.ERRORS.${problem}`),
  });
  const words = wordsOf(text);
  const filledAnd = (isRight: boolean, problem = 'INVALID') => {
    if (words.length === 0) return wrong('EMPTY');
    return isRight ? { valid: true } : wrong(problem);
  };

  switch (key) {
    case 'name':
      return filledAnd(words.length >= 2, 'INCOMPLETE');
    case 'fiscalId':
      return filledAnd(LocaleService.documentValidate(text, country, documentType()));
    case 'recoverFiscalId.email':
      return filledAnd(EMAIL_REGEX.test(text));
    case 'address.postalCode':
      if (text === '') return wrong('EMPTY');
      return postalCodes && !postalCodes.validateInput(text) ? wrong('INVALID') : {};
    case 'address.address':
    case 'address.number':
    case 'address.neighborhood':
    case 'address.city':
    case 'address.province':
      return filledAnd(true);
    default:
      return {};
  }
}

export function documentType(): string {
  return checkoutTranslation('BILLING_DATA.FORM.FISCAL_ID.DOC_TYPE');
}

/** Words of letters, in any alphabet, and digits. Other signs are dropped, and do not separate words. */
function wordsOf(text: string): string[] {
  return text
    .replace(/[^\p{L}\p{N} ]/gu, '')
    .split(' ')
    .filter(Boolean);
}
