import { getErrorMessage } from './getErrorMessage';
import { getFormError } from './getFormError';

test.each([
  ['signup', 'EmailAlreadyExists', 'email'],
  ['signup', 'auth/email-already-exists', 'email'],
  ['signup', 'DuplicateClientForeignFiscalId', 'foreignFiscalId'],
  ['signup', 'empty', 'name'],
  ['signup', 'SomethingNew', 'general'],
  ['signup', undefined, 'general'],
  ['b2bActivation', 'CorporateSubscriptionCodeUsed', 'validationCode'],
] as const)('in %s, %s belongs to %s', (form, code, field) => {
  const [setErrors, onNotFound] = [jest.fn(), jest.fn()];
  getFormError(form, code, { password: true }, setErrors, onNotFound);
  expect(setErrors.mock.calls).toStrictEqual([[{ password: true, [field]: code }]]);
  expect(onNotFound).toHaveBeenCalledTimes(field === 'general' ? 1 : 0);
});

test.each([
  ['password', true, 'A senha deve ter no mínimo 8 caracteres.'],
  ['password', 'joi/password/passwordComplexity.symbol', 'Sua senha deve possuir ao menos 1 símbolo.'],
  ['password', false, undefined],
  ['fiscalId', 'empty-fiscalId', 'CPF inválido'],
  ['country', 'empty', undefined],
])('the message of the sign-up field %s with the error %s', (field, error, message) => {
  expect(getErrorMessage('signup', { [field]: error }, field)).toBe(message);
});
