import { HttpRequestError, NOT_FOUND } from 'app/config/http-errors/legacy-http/HttpRequestError';
import { LoggerService } from 'app/config/logging/LoggerService';
import { storage } from 'app/platform/storage';
import { ApiService } from 'app/services/ApiService';
import { AsyncStorageKeys } from 'app/services/session/AsyncStorageKeys';
import { userHeaders } from 'app/services/session/userHeaders';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { dayjs } from 'app/utils/dates';
import { isRecord } from 'app/utils/isRecord';

type CartId = string | number;

const DAYS_KEPT = 30;

/** Keeps the promo code of a link until there is a cart to use it on. */
class VoucherServiceImpl {
  async validateVoucherCode(code: string, cartId: CartId): Promise<unknown> {
    const path = new ApiService().getPath(['cart', 'voucher', 'code', code], { cartId });
    return VelmoriApiAdapter.get({ path, headers: await userHeaders() });
  }

  /** A new code takes the place of the one before. */
  async setPreloadedVoucher(code: string): Promise<void> {
    const expiresAt = dayjs().add(DAYS_KEPT, 'day').toISOString();
    await storage.set(AsyncStorageKeys.PreloadedVoucherCode, JSON.stringify({ code, expiresAt }));
  }

  /** The server's answer about the kept code, or nothing. Never fails. */
  async getPreloadedVoucher(cartId: CartId): Promise<unknown> {
    try {
      const code = await readKeptCode();
      return code ? await this.validateVoucherCode(code, cartId) : undefined;
    } catch (error) {
      const isUnknownCode = error instanceof HttpRequestError && error.type === NOT_FOUND;
      if (!isUnknownCode) LoggerService.error(error, { scope: 'VoucherService.getPreloadedVoucher' });
      return undefined;
    }
  }
}

async function readKeptCode(): Promise<string | undefined> {
  const kept: unknown = JSON.parse((await storage.get(AsyncStorageKeys.PreloadedVoucherCode)) ?? 'null');
  if (!isRecord(kept) || typeof kept.code !== 'string') return undefined;
  return Date.parse(String(kept.expiresAt)) >= Date.now() ? kept.code : undefined;
}

export const VoucherService = new VoucherServiceImpl();
