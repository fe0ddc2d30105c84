import { describeCardEntry } from './describeCardEntry';

const now = new Date(2030, 5, 30);
const good = { number: '5555 5555 5555 4444', expiry: '06/30', cvc: '123' };

test.each([
  ['a card in its last month', {}, { complete: true, last4: '4444', expiryMonth: 6, expiryYear: 30 }],
  ['a wrong digit', { number: '5555 5555 5555 4445' }, { complete: false, validNumber: 'Invalid' }],
  ['half a number', { number: '5555 55' }, { complete: false, validNumber: 'Incomplete', last4: '' }],
  ['last month', { expiry: '05/30' }, { complete: false, validExpiryDate: 'Invalid' }],
  ['a thirteenth month', { expiry: '13/31' }, { complete: false, validExpiryDate: 'Invalid' }],
  ['half a code', { cvc: '12' }, { complete: false, validCVC: 'Incomplete' }],
])('checking a typed card: %s', (_case, typed, expected) => {
  expect(describeCardEntry({ ...good, ...typed }, now)).toMatchObject(expected);
});
