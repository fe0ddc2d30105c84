import { mask } from 'app/utils/mask';
import type { CountryData } from './CountryData';

/** The digits of a phone number without the country's dialling code, which counts as one only after a plus sign. */
export function nationalDigits(phoneNumber: string, { phone }: CountryData): string {
  return mask.digits(phoneNumber.startsWith(phone.idd) ? phoneNumber.slice(phone.idd.length) : phoneNumber);
}
