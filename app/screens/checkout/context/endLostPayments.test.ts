import { unsettledPayments } from 'app/services/checkout/unsettledPayments';
import type { AppStore } from 'app/store/AppStore';
import { toasts } from 'mobile-ui/corvel/toast/toasts';
import { aCart, paymentMethods } from 'testing/aCart';
import { createAccountStore } from 'testing/createAccountStore';
import { fakeHttp } from 'testing/fakeHttp';
import { fakeIdentity } from 'testing/fakeIdentity';
import { quietLogger } from 'testing/quietLogger';
import { settle } from 'testing/settle';
import { tracked } from 'testing/tracked';
import { endLostPayments } from './endLostPayments';

const FINALIZE = '/cart/cart-1/finalize';
const intent = (status: string) => ({ json: { paymentIntent: { id: 'pi', status } } });
const cart = aCart();
const present = jest.spyOn(toasts, 'present');
const told = () => present.mock.calls.map(([{ title, body }]) => body ?? title);
let store: AppStore;

beforeEach(async () => {
  jest.useFakeTimers();
  quietLogger();
  present.mockClear();
  ({ store } = await createAccountStore());
  fakeIdentity.signIn();
  fakeHttp.on('GET', '/cart/cart-1', { json: cart });
  fakeHttp.on('POST', FINALIZE, { json: { ...cart, finalized: true } });
  await unsettledPayments.keep(cart);
});

async function start() {
  store.dispatch(endLostPayments());
  await settle();
}

const PAID = 'Seu pagamento foi confirmado.';
const REFUNDED = { status: 409, json: { message: 'AppointmentNotPayable', messageI18n: 'O valor volta para você.' } };

const finalized = { ...cart, finalized: true };
const by = (type: string) => ({ paymentMethods: paymentMethods(type) });
const free = { summary: { totalClientCharge: { value: 0 } } };

test.each([
  ['that was charged is finalized', 'Succeeded', cart, undefined, [PAID], 1, 1, false],
  ['whose answer alone was lost is told', 'Succeeded', finalized, undefined, [PAID], 0, 1, false],
  ['that comes too late for its time is told', 'Succeeded', cart, REFUNDED, ['O valor volta para você.'], 1, 0, false],
  ['that took nothing is left alone', 'RequiresPaymentMethod', cart, undefined, [], 0, 0, true],
  [
    'by PayPal is no payment yet',
    'RequiresPaymentMethod',
    { ...finalized, ...by('paypal') },
    undefined,
    [],
    0,
    1,
    false,
  ],
  ['by Pix was reported with its code', 'Succeeded', { ...finalized, ...by('pix') }, undefined, [PAID], 0, 0, false],
  ['of nothing is not told as one', 'RequiresPaymentMethod', { ...finalized, ...free }, undefined, [], 0, 1, false],
])('a payment %s', async (_case, status, stored, refusal, messages, finalizings, reports, isKept) => {
  fakeHttp.on('POST', '/intents/retrieve', intent(status));
  fakeHttp.on('GET', '/cart/cart-1', { json: stored });
  if (refusal) fakeHttp.on('POST', FINALIZE, refusal);
  await start();
  expect(told()).toEqual(messages);
  expect(fakeHttp.requests('POST', FINALIZE)).toHaveLength(finalizings);
  expect(tracked('ecommerce_purchase')).toHaveLength(reports);
  expect(Boolean(await unsettledPayments.find(cart.items))).toBe(isKept);
});

test('a payment is finalized, told and reported once, however many checkouts were left without a connection', async () => {
  fakeHttp.on('POST', '/intents/retrieve', { status: 0 });
  await start();
  await start();
  fakeHttp.on('POST', '/intents/retrieve', intent('Succeeded'));
  const answer = fakeHttp.hold('POST', FINALIZE);
  await settle(5000);
  answer({ json: finalized });
  await settle(5000);
  expect(fakeHttp.requests('POST', FINALIZE)).toHaveLength(1);
  expect(told()).toEqual([PAID]);
  expect(tracked('ecommerce_purchase')).toHaveLength(1);
});

test('what nobody can tell yet is asked again, until somebody can', async () => {
  fakeHttp.on('POST', '/intents/retrieve', intent('Processing'));
  await start();
  expect(told()).toEqual([]);

  fakeHttp.on('POST', '/intents/retrieve', intent('Succeeded'));
  await settle(2000);
  expect(told()).toEqual([PAID]);
});
