import { mask } from 'app/utils/mask';

export type DatePart = 'day' | 'month' | 'year';
export type BirthdateParts = Record<DatePart, string>;

export const DATE_PARTS: readonly DatePart[] = ['day', 'month', 'year'];
export const PART_LENGTH = { day: 2, month: 2, year: 4 };
const HIGHEST = { day: 31, month: 12 };

/** What a field shows for what was typed. A digit that no second one could follow gets its zero: "7" is "07". */
export function maskDatePart(part: DatePart, text: string): string {
  const digits = mask.digits(text).slice(0, PART_LENGTH[part]);
  if (part === 'year') return digits;
  const value = Number(digits);
  if (digits.length < 2) return value * 10 > HIGHEST[part] ? `0${digits}` : digits;
  return value >= 1 && value <= HIGHEST[part] ? digits : digits.slice(0, 1);
}

/** For a field that is left with one digit: "1" is "01". */
export function completeDatePart(part: DatePart, digits: string): string {
  return part !== 'year' && Number(digits) > 0 ? digits.padStart(2, '0') : digits;
}

export function getConcatenatedValue(parts: BirthdateParts): string {
  return DATE_PARTS.map((part) => parts[part])
    .filter(Boolean)
    .join('/');
}
