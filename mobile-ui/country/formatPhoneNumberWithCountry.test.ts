/*
 * Checks the dialling code: area code 55 still gets "+55" in front, since only a plus marks it as
 * present.
 */
import { formatPhoneNumberWithCountry } from './formatPhoneNumberWithCountry';

test.each([
  ['(11) 98765-4321', '+5511987654321'],
  ['(55) 98765-4321', '+5555987654321'],
  ['+55 11 98765-4321', '+5511987654321'],
  ['', ''],
])('"%s" is sent as "%s"', (phoneNumber, expected) => {
  expect(formatPhoneNumberWithCountry({ countryCode: 'BR', phoneNumber })).toBe(expected);
});
