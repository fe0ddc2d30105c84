import { mask } from 'app/utils/mask';
import type { CardDetails, CardValidity } from './paymentTypes';

/** The three texts of the card field, as typed. */
export interface CardEntry {
  number: string;
  expiry: string;
  cvc: string;
}

const NUMBER_LENGTH = 16;
const CVC_LENGTH = 3;

/** What the SDK's field reports of an entry: never the number, nor the code. */
export function describeCardEntry(entry: CardEntry, now: Date): CardDetails {
  const number = mask.digits(entry.number);
  const expiry = readExpiry(entry.expiry);
  const isWhole = number.length === NUMBER_LENGTH;

  const validNumber = validity(isWhole, hasRightCheckDigit(number));
  const validExpiryDate = validity(!!expiry, !!expiry && isStillValid(expiry, now));
  const validCVC = validity(entry.cvc.length === CVC_LENGTH, true);
  const complete = [validNumber, validExpiryDate, validCVC].every((state) => state === 'Valid');
  return { complete, validNumber, validExpiryDate, validCVC, last4: isWhole ? number.slice(-4) : '', ...expiry };
}

function validity(isWhole: boolean, isRight: boolean): CardValidity {
  if (!isWhole) return 'Incomplete';
  return isRight ? 'Valid' : 'Invalid';
}

function readExpiry(text: string) {
  const [, month, year] = /^(\d\d)\/(\d\d)$/.exec(text) ?? [];
  return year ? { expiryMonth: Number(month), expiryYear: Number(year) } : undefined;
}

/** A card holds to the end of its month. */
function isStillValid({ expiryMonth, expiryYear }: { expiryMonth: number; expiryYear: number }, now: Date) {
  return expiryMonth >= 1 && expiryMonth <= 12 && new Date(2000 + expiryYear, expiryMonth) > now;
}

/** Luhn's rule: every second digit from the right counts double, by its digit sum. */
function hasRightCheckDigit(digits: string): boolean {
  const values = [...digits].reverse().map((digit, place) => Number(digit) * (1 + (place % 2)));
  return values.reduce((sum, value) => sum + (value > 9 ? value - 9 : value), 0) % 10 === 0;
}
