import { parseMonthAnnualProductHelper } from './parseMonthAnnualProductHelper';

const monthly = { id: 'm', currency: 'BRL', period: { period: 'month' } };
const yearly = { id: 'y', price: 99, period: { period: 'year' }, definition: { description: 'Um ano' } };
const product = (...plans: (typeof monthly | typeof yearly)[]) => ({ name: 'Membro', plans });

test('the membership has a monthly and a yearly offer; a missing price is 0', () => {
  expect(parseMonthAnnualProductHelper([product(monthly, yearly)])).toEqual({
    name: 'Membro',
    currency: 'BRL',
    month: { id: 'm', price: 0 },
    annual: { id: 'y', price: 99, description: 'Um ano' },
  });
});

test.each([
  ['no product', []],
  ['no yearly plan', [product(monthly)]],
  ['no currency on the first plan', [product(yearly, monthly)]],
  ['only a later product is complete', [product(), product(monthly, yearly)]],
])('%s gives nothing', (_case, products) => {
  expect(parseMonthAnnualProductHelper(products)).toBeUndefined();
});
