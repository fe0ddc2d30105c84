import { mask } from 'app/utils/mask';
import type { CountryCode } from './CountryData';
import { findCountryByCode } from './findCountryByCode';

interface IPhoneNumberInCountry {
  countryCode: CountryCode;
  phoneNumber: string;
}

/** A number as servers take it: "+5511987654321". One that has a dialling code already keeps it. */
export function formatPhoneNumberWithCountry({ countryCode, phoneNumber }: IPhoneNumberInCountry): string {
  const digits = mask.digits(phoneNumber);
  if (digits === '') return '';
  if (phoneNumber.trimStart().startsWith('+')) return `+${digits}`;
  return (findCountryByCode(countryCode)?.phone.idd ?? '') + digits;
}
