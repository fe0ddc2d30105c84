import type { PhoneRecord } from 'app/components/auth/PhoneRecord';
import { mask } from 'app/utils/mask';
import type { CountryData } from 'mobile-ui/country/CountryData';

/** `phone` is the national number as the input shows it. */
export function toPhoneRecord(country: CountryData | undefined, phone: string): PhoneRecord {
  const idd = country?.phone.idd ?? '';
  return { country: country?.code ?? '', idd, number: mask.digits(phone), formatted: `${idd} ${phone}` };
}
