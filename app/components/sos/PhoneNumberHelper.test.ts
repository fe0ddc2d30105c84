import { PhoneNumberHelper } from './PhoneNumberHelper';

test.each([
  ['+5511987650001', '(11) 98765-0001'],
  ['1132650001', '(11) 3265-0001'],
  ['188', undefined],
  ['08007770000', undefined],
  ['119876500012', undefined],
  ['+35191234567', undefined],
])('the phone number %s', (given, national) => {
  expect(PhoneNumberHelper.isValid(given)).toBe(national !== undefined);
  expect(PhoneNumberHelper.forField(given)).toBe(national ?? '');
  expect(PhoneNumberHelper.forDisplay(given)).toBe(national ?? given);
});
