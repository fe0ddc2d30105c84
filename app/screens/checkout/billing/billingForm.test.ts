import { defineInitialData, formValidateRequiredValues, toAddressChanges, toFiscalChanges } from './billingForm';
import { validateInput } from './validateInput';

const fiscal = { displayName: 'Ana Lima', fiscalId: '11222333000181' };
const address = {
  postalCode: '01310-100',
  address: 'Rua A',
  addressNumber: 's/n',
  neighborhood: 'Sé',
  city: 'Santos',
  state: 'SP',
  ibgeCode: '1',
};

test.each([
  ['name', 'Анна  Ли', true],
  ['name', 'Ana-Lima', false],
  ['fiscalId', '111.444.777-35', true],
  ['fiscalId', '111.444.777-36', false],
  ['recoverFiscalId.email', 'ana@exemplo.com.br', true],
  ['recoverFiscalId.email', 'ana', false],
  ['address.number', '-.', false],
  ['address.postalCode', '01310-100', undefined],
] as const)('%s "%s" is valid: %s', (key, text, valid) => {
  expect(validateInput(key, text, 'br').valid).toBe(valid);
});

test.each([
  ['a stored CNPJ and a whole address', {}, false, false],
  ['a wrong document', { fiscalId: '11111111111' }, true, false],
  ['a foreigner without a nationality', { foreign: true }, true, false],
  ["no municipality's code", { ibgeCode: null }, false, true],
  ['an address abroad', { postalCode: '', foreignAddress: true }, false, false],
])('%s', (_case, changes, fiscalIsRequired, addressIsRequired) => {
  const form = defineInitialData({ ...fiscal, ...address, ...changes });
  expect(formValidateRequiredValues(form)).toEqual({ fiscalIsRequired, addressIsRequired });
});

test('the document is sent without its mask, the postal code with it', () => {
  const form = defineInitialData({ ...fiscal, ...address });
  expect(toFiscalChanges(form)).toEqual({ ...fiscal, foreign: false });
  expect(toAddressChanges(form)).toEqual({ ...address, foreignAddress: false });
});
