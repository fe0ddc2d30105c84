import { CPF_MASK } from 'app/utils/CPF_MASK';
import { mask } from 'app/utils/mask';

/** "CPF" for a person, "CNPJ" for a company, or "CPF_CNPJ" for either. Any other text counts as "CPF". */
export type DocumentKind = string;

const CNPJ_MASK = '99.999.999/9999-99';

// The weights of the second check digit. The first one is computed without the first weight.
const CPF_WEIGHTS = [11, 10, 9, 8, 7, 6, 5, 4, 3, 2];
const CNPJ_WEIGHTS = [6, 5, 4, 3, 2, 9, 8, 7, 6, 5, 4, 3, 2];

export class BrazilDocumentProvider {
  static readonly shared = new BrazilDocumentProvider();

  sanitize(text: string): string {
    return mask.digits(text);
  }

  removeMask(text: string): string {
    return this.sanitize(text);
  }

  validateCPF(digits: string): boolean {
    return hasRightCheckDigits(digits, CPF_WEIGHTS);
  }

  validateCNPJ(digits: string): boolean {
    return hasRightCheckDigits(digits, CNPJ_WEIGHTS);
  }

  validate(text: string, kind: DocumentKind = 'CPF_CNPJ'): boolean {
    const digits = this.sanitize(text);
    return isCompanyNumber(text, kind) ? this.validateCNPJ(digits) : this.validateCPF(digits);
  }

  getMask(text: string, kind: DocumentKind = 'CPF_CNPJ'): string {
    if (isCompanyNumber(text, kind)) return CNPJ_MASK;
    // One more character lets the typing go on into a company number.
    return kind === 'CPF_CNPJ' ? `${CPF_MASK}*` : CPF_MASK;
  }

  applyMask(text: string, kind: DocumentKind = 'CPF_CNPJ'): string {
    return mask.apply(text, this.getMask(text, kind));
  }
}

/** For "CPF_CNPJ", the length of the text as typed decides, mask included. */
function isCompanyNumber(text: string, kind: DocumentKind): boolean {
  return kind === 'CNPJ' || (kind === 'CPF_CNPJ' && text.length > CPF_MASK.length);
}

function hasRightCheckDigits(digits: string, weights: number[]): boolean {
  if (digits.length !== weights.length + 1 || new Set(digits).size === 1) return false;
  return digits.endsWith(`${checkDigit(digits, weights.slice(1))}${checkDigit(digits, weights)}`);
}

function checkDigit(digits: string, weights: number[]): number {
  const remainder = weights.reduce((sum, weight, index) => sum + weight * Number(digits[index]), 0) % 11;
  return remainder < 2 ? 0 : 11 - remainder;
}
