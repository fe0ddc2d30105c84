import { renderHook } from '@testing-library/react-native';
import { HttpRequestError } from 'app/config/http-errors/legacy-http/HttpRequestError';
import { NavigationService } from 'app/navigation/NavigationService';
import { CheckoutService } from 'app/services/checkout/CheckoutService';
import type { Professional } from 'app/services/professionals/Professional';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { aCart } from 'testing/aCart';
import { quietLogger } from 'testing/quietLogger';
import { useCreateCartWithAppointment } from './useCreateCart';

const FREE = aCart({ summary: { totalClientCharge: { value: 0 } } });
const withCourtesy = { id: 3, featuredProfessional: { courtesySession: { voucherId: 'CORTESIA' } } } as Professional;
const renderCreateCart = () => renderHook(useCreateCartWithAppointment).result.current;

beforeEach(() => quietLogger());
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

const failure = (status: number) => new HttpRequestError('IncompleteRequest', '/cart', 'POST', status);

test.each([
  ['had arrived', 0, async () => FREE, 0],
  ['was refused', 400, async () => FREE, 140],
  ['may have arrived, with nobody to tell', 0, () => Promise.reject(failure(0)), 140],
])('a courtesy voucher whose post %s opens the latest cart that is known', async (_case, status, getCart, total) => {
  jest.spyOn(CheckoutService, 'createCart').mockResolvedValue(aCart());
  jest.spyOn(CheckoutService, 'updateCart').mockRejectedValue(failure(status));
  jest.spyOn(CheckoutService, 'getCart').mockImplementation(getCart);
  const cart = await renderCreateCart()(7, withCourtesy, false);
  expect(cart.summary?.totalClientCharge).toEqual({ value: total });
});

test("a courtesy session spends none of a plan's credits", async () => {
  const products = { visible: true, data: [{ id: 1, title: 'Plano', selected: true }] };
  jest.spyOn(CheckoutService, 'createCart').mockResolvedValue(aCart({ products }));
  jest.spyOn(CheckoutService, 'updateCart').mockImplementation(async (cart) => cart);

  expect(await renderCreateCart()(7, withCourtesy, false)).toMatchObject({
    vouchers: { data: [{ id: 'CORTESIA', selected: true }] },
    products: { data: [{ selected: false }] },
  });
});
