import { mask } from 'app/utils/mask';
import { countryOrBrazil } from 'mobile-ui/country/countryOrBrazil';
import { nationalDigits } from 'mobile-ui/country/nationalDigits';

const BRAZIL = countryOrBrazil('BR');

/** The number as Brazil writes it; nothing when it is foreign, too short or too long. */
function inNationalForm(phoneNumber: string): string | undefined {
  if (phoneNumber.startsWith('+') && !phoneNumber.startsWith(BRAZIL.phone.idd)) return undefined;
  const digits = nationalDigits(phoneNumber, BRAZIL);
  const written = mask.apply(digits, BRAZIL.phone.masks);
  // No area code begins with a zero, as the free numbers do.
  const fits = mask.isComplete(digits, BRAZIL.phone.masks) && mask.digits(written) === digits && digits[0] !== '0';
  return fits ? written : undefined;
}

/** Urgent care calls Brazilian numbers only. */
export const PhoneNumberHelper = {
  isValid: (phoneNumber: string) => inNationalForm(phoneNumber) !== undefined,
  /** What the phone field shows at first, for the number in the profile. */
  forField: (phoneNumber?: string | null) => inNationalForm(phoneNumber ?? '') ?? '',
  /** A short number such as 188 stays as it is. */
  forDisplay: (phoneNumber: string) => inNationalForm(phoneNumber) ?? phoneNumber,
};
