import { HttpRequestError, NOT_FOUND, UNKNOWN_SERVER_ERROR } from 'app/config/http-errors/legacy-http/HttpRequestError';
import { LoggerService } from 'app/config/logging/LoggerService';
import { storage } from 'app/platform/storage';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { VoucherService } from './VoucherService';

const DAY = 24 * 60 * 60_000;
const get = jest.spyOn(VelmoriApiAdapter, 'get');
const logError = jest.spyOn(LoggerService, 'error').mockImplementation();
jest.spyOn(VelmoriApiAdapter, 'getToken').mockResolvedValue('Bearer id-token');

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
});

test('the last code is checked against a cart for 30 days', async () => {
  get.mockResolvedValue({ discount: 10 });
  await VoucherService.setPreloadedVoucher('FIRST');
  await VoucherService.setPreloadedVoucher('A/B?');

  jest.advanceTimersByTime(29 * DAY);
  expect(await VoucherService.getPreloadedVoucher('7&8')).toEqual({ discount: 10 });
  jest.advanceTimersByTime(2 * DAY);
  expect(await VoucherService.getPreloadedVoucher(7)).toBeUndefined();

  const path = 'http://service.test/main/cart/voucher/code/A%2FB%3F?cartId=7%268';
  expect(get.mock.calls).toEqual([[{ path, headers: { Authorization: 'Bearer id-token' } }]]);
});

test.each([
  [NOT_FOUND, 404, 0],
  [UNKNOWN_SERVER_ERROR, 500, 1],
] as const)('%s gives nothing', async (type, status, logged) => {
  get.mockRejectedValue(new HttpRequestError(type, '/cart', 'GET', status));
  await VoucherService.setPreloadedVoucher('CODE');
  expect(await VoucherService.getPreloadedVoucher(7)).toBeUndefined();
  expect(logError).toHaveBeenCalledTimes(logged);
});

test('a damaged record gives nothing', async () => {
  await storage.set('preloaded-voucher-codes', '{"code":');
  expect(await VoucherService.getPreloadedVoucher(7)).toBeUndefined();
  expect(get).not.toHaveBeenCalled();
});
