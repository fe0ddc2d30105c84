import { LoggerService } from 'app/config/logging/LoggerService';
import { storage } from 'app/platform/storage';
import { AsyncStorageKeys } from 'app/services/session/AsyncStorageKeys';
import type { AppThunk } from 'app/store/AppThunk';
import { tryTwice } from 'app/utils/tryTwice';
import { forgetPerson } from './forgetPerson';

const SOMEBODY = '-';

/**
 * Nobody may see what a former user has left on the phone, and one who cannot be read is somebody else.
 * Without a former user nothing is dropped: a visitor's answers go along into the new account.
 */
export function forgetFormerUser(userId: string): AppThunk<Promise<void>> {
  return async (dispatch) => {
    const formerUserId = await tryTwice(() => storage.get(AsyncStorageKeys.LastSessionUserId)).catch(logFailure);
    if (formerUserId === userId) return;
    if (formerUserId !== null) await dispatch(forgetPerson());
    try {
      await storage.set(AsyncStorageKeys.LastSessionUserId, userId);
    } catch (error) {
      logFailure(error);
      // A full storage takes this in the place of the former id, whose person would count as the same at their return.
      await storage.set(AsyncStorageKeys.LastSessionUserId, SOMEBODY).catch(logFailure);
    }
  };
}

function logFailure(error: unknown): undefined {
  LoggerService.error(error, { scope: 'forgetFormerUser' });
}
