import { engagement } from 'app/platform/engagement';
import { recorded } from 'app/platform/recorder';
import { InsiderPurchase } from './InsiderPurchase';
import type { ReportedCart } from './ReportedCart';

const appointment = {
  id: 'a1',
  price: 120,
  day: '2025-05-07T12:05:00Z',
  createdAt: '2025-05-01T10:00:00Z',
  duration: 50,
  isOnlinePayment: true,
  professional: { id: 'p1', displayName: 'Bia Lopes', mainType: 'psychologist', slug: 'bia' },
};
const cart: ReportedCart = {
  items: { appointment, plan: { id: 'plan1', name: 'Mensal' } },
  summary: { totalClientCharge: { value: 90 } },
  products: { data: [{ title: 'Avulsa' }, { selected: true, title: 'Empresa', type: 'corporate' }] },
};

afterEach(() => jest.restoreAllMocks());

test('a checkout starts from an empty cart and adds the appointment before the plan', () => {
  InsiderPurchase.beginCheckout({
    ...cart,
    items: { ...cart.items, appointment: { ...appointment, professionalAddress: {} } },
  });

  expect(recorded('engagement')).toMatchObject([
    { call: 'clearCart' },
    { call: 'visitCartPage', args: [[{ id: 'a1' }, { id: 'plan1' }]] },
    { call: 'addToCart', args: [{ id: 'a1', quantity: 1, attributes: { type: { value: 'presencial' } } }] },
    { call: 'addToCart', args: [{ id: 'plan1', taxonomy: ['plan'], price: 0, currency: 'BRL', quantity: 1 }] },
  ]);
  expect(recorded('engagement')[2]?.args[0]).not.toHaveProperty('salePrice');
});

test('a purchase reports each item with what was charged and where it began', () => {
  const purchase = jest.spyOn(engagement, 'purchase');
  InsiderPurchase.purchase(cart, 'search_screen');

  const reports = purchase.mock.calls.map(([saleId, { salePrice, attributes }]) => ({
    saleId,
    salePrice,
    ...Object.fromEntries(Object.entries(attributes).map(([key, { value }]) => [key, value])),
  }));
  expect(reports).toEqual([
    {
      saleId: 'a1',
      salePrice: 90,
      plan_name: 'Empresa',
      plan_type: 'corporate',
      specialty: 'Psicologia',
      source: 'mobile-app',
      type: 'online',
      appointment_day_as_text: 'Quarta-feira, 7 de maio às 09:05',
      timezone: 'America/Sao_Paulo',
      day: new Date(appointment.day),
      slug: 'bia',
      created_at: new Date(appointment.createdAt),
      duration: 50,
      is_online_payment: true,
      professional_id: 'p1',
      professional_display_name: 'Bia Lopes',
      from: 'search_screen',
    },
    { saleId: 'plan1', from: 'search_screen' },
  ]);
});

test('a cart that cannot be read does not disturb the checkout', () => {
  InsiderPurchase.purchase(JSON.parse('{"items":{"appointment":{"id":"a1"}}}'));
  expect(recorded('engagement')).toEqual([]);
});
