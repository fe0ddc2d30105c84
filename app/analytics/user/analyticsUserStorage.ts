import { LoggerService } from 'app/config/logging/LoggerService';
import { storage } from 'app/platform/storage';
import { AsyncStorageKeys } from 'app/services/session/AsyncStorageKeys';
import { debounce } from 'app/utils/debounce';
import { isRecord } from 'app/utils/isRecord';
import type { AnalyticsUser } from './AnalyticsUser';

const SAVE_DELAY_MS = 100;

function logFailure(error: unknown): void {
  LoggerService.error(error, { scope: 'analyticsUserStorage' });
}

const saveSoon = debounce((user: AnalyticsUser) => {
  storage.set(AsyncStorageKeys.AnalyticsUser, JSON.stringify(user)).catch(logFailure);
}, SAVE_DELAY_MS);

export const analyticsUserStorage = {
  /** A record that cannot be read counts as an empty one. */
  async read(): Promise<Partial<AnalyticsUser>> {
    try {
      const stored: unknown = JSON.parse((await storage.get(AsyncStorageKeys.AnalyticsUser)) ?? '{}');
      if (isRecord(stored)) return stored;
    } catch {
      // The parser's error is not logged: it quotes the record, e-mail included.
    }
    logFailure(new Error('The stored analytics user cannot be read'));
    return {};
  },

  /** A burst of changes is written once. */
  saveSoon,

  async remove(): Promise<void> {
    saveSoon.cancel();
    await storage.remove(AsyncStorageKeys.AnalyticsUser).catch(logFailure);
  },
};
