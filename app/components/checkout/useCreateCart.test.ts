import { renderHook } from '@testing-library/react-native';
import { NavigationService } from 'app/navigation/NavigationService';
import { CheckoutService } from 'app/services/checkout/CheckoutService';
import type { Professional } from 'app/services/professionals/Professional';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { aCart } from 'testing/aCart';
import { useCreateCartWithAppointment } from './useCreateCart';

const renderCreateCart = () => renderHook(useCreateCartWithAppointment).result.current;

afterEach(() => jest.restoreAllMocks());

test.each([
  ['ana', 1],
  ['fabio', 0],
])("Ana's cart arrives while %s is signed in", async (userId, openings) => {
  const navigate = jest.spyOn(NavigationService, 'navigate');
  const signedIn = jest.spyOn(VelmoriApiAdapter, 'currentUserId', 'get').mockReturnValue('ana');
  jest.spyOn(CheckoutService, 'createCart').mockResolvedValue(aCart());

  const creating = renderCreateCart()(7, undefined);
  signedIn.mockReturnValue(userId);
  await creating;
  expect(navigate).toHaveBeenCalledTimes(openings);
});

test("a courtesy session spends none of a plan's credits", async () => {
  const products = { visible: true, data: [{ id: 1, title: 'Plano', selected: true }] };
  jest.spyOn(CheckoutService, 'createCart').mockResolvedValue(aCart({ products }));
  jest.spyOn(CheckoutService, 'updateCart').mockImplementation(async (cart) => cart);

  const professional = { id: 3, featuredProfessional: { courtesySession: { voucherId: 'CORTESIA' } } } as Professional;
  expect(await renderCreateCart()(7, professional, false)).toMatchObject({
    vouchers: { data: [{ id: 'CORTESIA', selected: true }] },
    products: { data: [{ selected: false }] },
  });
});
