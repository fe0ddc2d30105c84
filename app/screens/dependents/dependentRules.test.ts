import { findFaults } from './dependentRules';

const valid = { plan: 'plan', name: 'Ana Ribeiro', email: 'ana@exemplo.com.br', phone: '(11) 98765-0001' };

test.each([
  [{ name: "João D'Ávila Conceição-Reis" }, {}],
  [{ name: '' }, { name: 'EMPTY_NAME' }],
  [{ name: 'Ana  Ribeiro' }, { name: 'INVALID_NAME' }],
  [{ name: 'Ana ' }, { name: 'INVALID_NAME' }],
  [{ name: 'Ana 2' }, { name: 'INVALID_NAME' }],
  [{ email: 'ana@' }, { email: 'INVALID_EMAIL' }],
  [{ phone: '' }, { phone: 'INCOMPLETE_ERROR_MESSAGES' }],
  [{ plan: '' }, { plan: 'EMPTY_PLAN' }],
])('a complete form, but with %j, has the faults %j', (differences, faults) => {
  expect(findFaults({ ...valid, ...differences }, true)).toEqual(faults);
});
