import { renderHook } from '@testing-library/react-native';
import { HttpRequestError } from 'app/config/http-errors/legacy-http/HttpRequestError';
import { NavigationService } from 'app/navigation/NavigationService';
import { CheckoutService } from 'app/services/checkout/CheckoutService';
import { selectedOption } from 'app/services/checkout/cartOptions';
import type { Professional } from 'app/services/professionals/Professional';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { createAppStore } from 'app/store/createAppStore';
import { aCart } from 'testing/aCart';
import { quietLogger } from 'testing/quietLogger';
import { useCreateCartWithAppointment } from './useCreateCart';

const FREE = aCart({
  summary: { totalClientCharge: { value: 0 } },
  vouchers: { visible: true, data: [{ id: 'CORTESIA', type: 'voucher', title: '', selected: true }] },
});
const withCourtesy = { id: 3, featuredProfessional: { courtesySession: { voucherId: 'CORTESIA' } } } as Professional;
const renderCreateCart = () => renderHook(useCreateCartWithAppointment).result.current;

beforeAll(() => void createAppStore());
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

const lost = () => Promise.reject(new HttpRequestError('IncompleteRequest', '/cart', 'POST', 0));
const refused = () => Promise.reject(new HttpRequestError('BadRequest', '/cart', 'POST', 400));

test.each([
  ['it had arrived', [lost], async () => FREE, 0, 'CORTESIA'],
  ['it never arrived, and is sent again', [lost, async () => FREE], async () => aCart(), 0, 'CORTESIA'],
  ['it is lost twice, and stays chosen', [lost, lost], async () => aCart(), 140, 'CORTESIA'],
  ['it was refused', [refused], lost, 140, undefined],
  ['the cart cannot be read either, and it stays chosen', [lost], lost, 140, 'CORTESIA'],
])('adding a courtesy voucher fails: %s', async (_case, posts, getCart, total, voucherId) => {
  jest.spyOn(CheckoutService, 'createCart').mockResolvedValue(aCart());
  const post = jest.spyOn(CheckoutService, 'updateCart');
  for (const answer of posts) post.mockImplementationOnce(answer);
  jest.spyOn(CheckoutService, 'getCart').mockImplementation(getCart);
  const cart = await renderCreateCart()(7, withCourtesy, false);
  expect(cart.summary?.totalClientCharge).toEqual({ value: total });
  expect(selectedOption(cart.vouchers)?.id).toBe(voucherId);
  expect(post).toHaveBeenCalledTimes(posts.length);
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
