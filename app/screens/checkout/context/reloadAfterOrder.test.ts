import { SessionActionCreators } from 'app/store/account/accountActionCreators';
import { aCart } from 'testing/aCart';
import { createAccountStore } from 'testing/createAccountStore';
import { fakeHttp } from 'testing/fakeHttp';
import { quietLogger } from 'testing/quietLogger';
import { settle } from 'testing/settle';
import { reloadAfterOrder } from './reloadAfterOrder';

test.each([
  ['buys a plan', { items: { plan: { id: 'semanal' } } }],
  ['takes the suggested plan', { suggestedContent: { suggestion: { isSelected: true } } }],
  ["may have spent a plan's credit", { products: null }],
])('the plans are loaded anew after an order that %s', async (_case, changes) => {
  jest.useFakeTimers();
  quietLogger();
  const { store } = await createAccountStore();
  store.dispatch(
    SessionActionCreators.restoreSuccess({ userId: 'ana', email: 'ana@exemplo.com.br', displayName: 'Ana Lima' }),
  );
  store.dispatch(reloadAfterOrder(aCart(changes)));
  await settle();
  expect(fakeHttp.requests('GET', '/main/subscriptions')).toHaveLength(1);
});
