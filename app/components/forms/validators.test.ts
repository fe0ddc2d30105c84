import { validateBirthday, validateByField } from './validators';

test.each([
  ['email', 'ana@exemplo.br', false],
  ['email', '"ana lima"@[10.0.0.1]', false],
  ['email', 'ana@exemplo.b', true],
  ['email', 'ana..lima@exemplo.br', true],
  ['email', 'ana@um_exemplo.br', true],
  ['email', '', 'empty'],
  ['password', '12345', true],
  ['password', '123456', false],
  ['name', ' ', false],
  ['name', undefined, 'empty'],
  ['birthdate', '', 'empty'],
  ['fiscalId', '529.982.247-25', false],
  ['fiscalId', '529.982.247-26', true],
  ['fiscalId', '', 'empty-fiscalId'],
  ['foreignFiscalId', '1', true],
  ['foreignFiscalId', '12', false],
  ['foreignFiscalId', '', 'empty-foreignFiscalId'],
  ['country', '', 'empty'],
  ['phoneNumber', '', false],
])('%s "%s" gives the error %s', (field, value, expected) => {
  expect(validateByField(field, value)).toBe(expected);
});

test.each([
  ['1/1/2000', true],
  ['31/02/2000', true],
  ['01/01/0000', true],
  ['15/06/2026', false],
  ['16/06/2026', true],
  ['15/06/1930', true],
  ['16/06/1930', false],
])('at noon of 15 June 2030, the birthday %s gives the error %s', (text, expected) => {
  expect(validateBirthday(text, new Date(2030, 5, 15, 12))).toBe(expected);
});
