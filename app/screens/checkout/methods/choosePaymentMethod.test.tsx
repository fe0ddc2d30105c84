import { fireEvent, screen } from '@testing-library/react-native';
import { NavigationService } from 'app/navigation/NavigationService';
import { CheckoutRoutes } from 'app/navigation/routes/checkout';
import { OrlinRoutes } from 'app/navigation/routes/orlin';
import { aCart } from 'testing/aCart';
import { fakeHttp } from 'testing/fakeHttp';
import { quietLogger } from 'testing/quietLogger';
import { currentRoute, perform, press, renderNavigation } from 'testing/renderNavigation';
import { signInForRequests } from 'testing/signInForRequests';

const type = (label: string, text: string) => perform(() => fireEvent.changeText(screen.getByLabelText(label), text));

async function applyVoucher() {
  await type('Código do cupom', 'BEMVINDA');
  await press('Aplicar cupom');
}

async function addCard() {
  const card = { last4: '4242', expMonth: 12, expYear: 2099, brand: 'visa' };
  fakeHttp.on('POST', '/processor/tokens', { json: { token: { id: 'token', card } } });
  await type('Nome impresso no cartão', 'ANA LIMA');
  await type('Número do cartão', '4242424242424242');
  await type('MM/AA', '1299');
  await type('CVC', '123');
  await press('Usar este cartão');
}

test.each([
  ['Pix', CheckoutRoutes.PaymentMethods, () => press('pix')],
  ['PayPal', CheckoutRoutes.Paypal, () => press('Pagar com PayPal')],
  ['a voucher', CheckoutRoutes.AddVoucher, applyVoucher],
  ['a new card', CheckoutRoutes.AddCreditCard, addCard],
])('%s that is accepted while another screen is open leads on after the return', async (_case, route, choose) => {
  jest.useFakeTimers();
  quietLogger();
  fakeHttp.on('POST', '/profile/profile', { json: { token: 'profile' } });
  await renderNavigation(await signInForRequests());
  await perform(() => NavigationService.navigate(CheckoutRoutes.Main, { cart: aCart() }));
  await perform(() => NavigationService.navigate(route));
  fakeHttp.on('GET', '/cart/cart-1', { json: aCart() });
  fakeHttp.on('POST', '/intents/retrieve', { json: { paymentIntent: { status: 'RequiresPaymentMethod' } } });
  const accept = fakeHttp.hold('POST', '/cart/cart-1');
  await choose();
  await perform(() => NavigationService.navigateNested(OrlinRoutes.Root, OrlinRoutes.DialogPage));
  await perform(() => accept({ json: aCart() }));
  expect(currentRoute()).toMatchObject({ route: OrlinRoutes.DialogPage });

  await perform(() => NavigationService.goBack());
  expect(currentRoute()).toMatchObject({ route: CheckoutRoutes.Summary });
});
