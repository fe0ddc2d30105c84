import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { aCart } from 'testing/aCart';
import { unsettledPayments } from './unsettledPayments';

test('a payment is remembered by what it buys, for its own payer alone', () => {
  const signedIn = jest.spyOn(VelmoriApiAdapter, 'currentUserId', 'get').mockReturnValue('ana');
  const cart = aCart();
  const sameSession = aCart({ id: 'cart-2' });
  unsettledPayments.keep(cart);
  expect(unsettledPayments.find(sameSession)).toBe(cart);
  expect(unsettledPayments.find(aCart({ items: { plan: { id: 7 } } }))).toBeUndefined();

  signedIn.mockReturnValue('bruno');
  expect(unsettledPayments.find(sameSession)).toBeUndefined();
});
