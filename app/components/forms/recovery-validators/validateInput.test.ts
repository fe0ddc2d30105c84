import { validateInput } from './validateInput';

const NOW = new Date('2030-06-15T15:00:00Z');

test.each([
  ['password', '!@#$%&', /com letras ou números/],
  ['password', 'abc12', /6 caracteres/],
  ['confirmPassword', 'abc!@#', /^$/],
  ['currentEmail', '@@', /Informe/],
  ['newEmail', 'ana@exemplo', /Confira/],
  ['birthdate', '//', /Informe/],
  ['birthdate', '31/02/1990', /Confira/],
  ['birthdate', '15/06/2026', /^$/],
  ['phoneNumber', '() -', /Informe/],
  ['phoneNumber', '(1', /^$/],
] as const)('%s "%s"', (field, text, error) => {
  expect(validateInput(field, text, NOW) ?? '').toMatch(error);
});
