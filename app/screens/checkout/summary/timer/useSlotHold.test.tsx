import { fireEvent, screen } from '@testing-library/react-native';
import { NavigationService } from 'app/navigation/NavigationService';
import { CheckoutRoutes } from 'app/navigation/routes/checkout';
import { aCart, aCartAppointment } from 'testing/aCart';
import { anAppointment } from 'testing/anAppointment';
import { fakeHttp } from 'testing/fakeHttp';
import { quietLogger } from 'testing/quietLogger';
import { perform, renderNavigation } from 'testing/renderNavigation';
import { signInForRequests } from 'testing/signInForRequests';

const tryAgain = () => perform(() => fireEvent.press(screen.getByText('Tentar reservar de novo')));

test('a second try uses the booking of the first, whose time the server no longer lists as free', async () => {
  jest.useFakeTimers();
  quietLogger();
  await renderNavigation(await signInForRequests());
  const appointment = aCartAppointment({ createdAt: '2020-01-01T00:00:00Z' });
  const cart = aCart({ items: { appointment } });
  const params = { cart, professional: appointment.professional };
  await perform(() => NavigationService.navigate(CheckoutRoutes.Main, params));
  fakeHttp.on('GET', `/cart/${cart.id}`, { json: cart });
  fakeHttp.on('POST', '/intents/retrieve', { json: { paymentIntent: { status: 'RequiresPaymentMethod' } } });

  fakeHttp.once('GET', '/availabilitySlots', { json: { total: 1, availabilitySlots: [] } });
  fakeHttp.on('GET', '/availabilitySlots', { json: { total: 0, availabilitySlots: [] } });
  fakeHttp.on('POST', '/appointments/', { json: { id: 8 } });
  fakeHttp.on('PUT', '/checkout/cart', { status: 500 });
  await tryAgain();
  const items = [anAppointment({ id: 8, status: 'new', day: appointment.day, professionalId: 3 })];
  fakeHttp.on('GET', '/appointments/', { json: { items, total: 1 } });
  await tryAgain();
  const carts = fakeHttp.requests('PUT', '/checkout/cart').map(({ json }) => json);
  expect(carts).toMatchObject([{ appointmentId: 8 }, { appointmentId: 8 }]);
  expect(fakeHttp.requests('POST', '/appointments/')).toHaveLength(1);
});
