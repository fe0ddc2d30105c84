import { LoggerService } from 'app/config/logging/LoggerService';
import { storage } from 'app/platform/storage';
import { AsyncStorageKeys } from 'app/services/session/AsyncStorageKeys';
import { isRecord } from 'app/utils/isRecord';
import type { AnalyticsUser } from './AnalyticsUser';

const SAVE_DELAY_MS = 100;

let pendingSave: ReturnType<typeof setTimeout> | undefined;

function logFailure(error: unknown): void {
  LoggerService.error(error, { scope: 'analyticsUserStorage' });
}

export const analyticsUserStorage = {
  /** A record that cannot be read counts as an empty one. */
  async read(): Promise<Partial<AnalyticsUser>> {
    try {
      const stored: unknown = JSON.parse((await storage.get(AsyncStorageKeys.AnalyticsUser)) ?? '{}');
      if (isRecord(stored)) return stored;
    } catch {
      // The parser's own message would quote the record, e-mail included.
    }
    logFailure(new Error('The stored analytics user cannot be read'));
    return {};
  },

  /** A burst of changes is written once. */
  saveSoon(user: AnalyticsUser): void {
    clearTimeout(pendingSave);
    pendingSave = setTimeout(
      () => storage.set(AsyncStorageKeys.AnalyticsUser, JSON.stringify(user)).catch(logFailure),
      SAVE_DELAY_MS,
    );
  },

  async remove(): Promise<void> {
    clearTimeout(pendingSave);
    await storage.remove(AsyncStorageKeys.AnalyticsUser).catch(logFailure);
  },
};
