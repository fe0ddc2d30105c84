import {
  defineInitialData,
  formValidateRequiredValues,
  toAddressChanges,
  toFiscalChanges,
  withChanges,
  withProfile,
} from './billingForm';
import type { FormChanges } from './IBillingDataFormData';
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
])('what the form still asks for, with %s', (_case, changes, fiscalIsRequired, addressIsRequired) => {
  const form = defineInitialData({ ...fiscal, ...address, ...changes });
  expect(formValidateRequiredValues(form)).toEqual({ fiscalIsRequired, addressIsRequired });
});

describe('a profile that changes while the form is open', () => {
  const old = { ...fiscal, ...address, ibgeCode: null };
  const form = defineInitialData(old);
  const type = (changes: FormChanges) => withChanges(form, changes);

  test.each([
    ['fills in what nobody has touched', form, '01310-100', '1'],
    ['leaves an address alone that is being typed', type({ 'address.postalCode': { value: '2' } }), '2', ''],
    ['fills in the address while the other step is being typed', type({ name: { value: 'Ana' } }), '01310-100', '1'],
  ])('%s', (_case, typed, postalCode, ibgeCode) => {
    const now = withProfile(typed, old, { ...old, ibgeCode: '1' });
    expect(now.name.value).toBe(typed.name.value);
    expect(now['address.postalCode'].value).toBe(postalCode);
    expect(now['address.ibgeCode'].value).toBe(ibgeCode);
  });
});

test('the document is sent without its mask, the postal code with it', () => {
  const form = defineInitialData({ ...fiscal, ...address });
  expect(toFiscalChanges(form)).toEqual({ ...fiscal, foreign: false });
  expect(toAddressChanges(form)).toEqual({ ...address, foreignAddress: false });
});
