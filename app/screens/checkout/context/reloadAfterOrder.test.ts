import { aCart } from 'testing/aCart';
import { createAccountStore } from 'testing/createAccountStore';
import { fakeHttp } from 'testing/fakeHttp';
import { quietLogger } from 'testing/quietLogger';
import { settle } from 'testing/settle';
import { reloadAfterOrder } from './reloadAfterOrder';

test.each([
  ['buys a plan', { items: { plan: { id: 'semanal' } } }, 1],
  ['takes the suggested plan', { suggestedContent: { suggestion: { isSelected: true } } }, 1],
  ["spends a plan's credit", { products: { visible: true, data: [{ id: 1, title: 'Plano', selected: true }] } }, 1],
  ['needs no plan', {}, 0],
])('whether the plans are loaded anew after an order that %s', async (_case, changes, loads) => {
  jest.useFakeTimers();
  quietLogger();
  const { store } = await createAccountStore();
  store.dispatch(reloadAfterOrder(aCart(changes)));
  await settle();
  expect(fakeHttp.requests('GET', '/main/subscriptions')).toHaveLength(loads);
});
