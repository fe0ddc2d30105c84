import { LoggerService } from 'app/config/logging/LoggerService';
import { storage } from 'app/platform/storage';
import { AsyncStorageKeys } from 'app/services/session/AsyncStorageKeys';
import type { AppThunk } from 'app/store/AppThunk';
import { resetProfessionalsFilter } from 'app/store/account/search-filter/storedProfessionalsFilter';
import { LibraryThunks } from 'app/store/library/LibraryThunks';
import { unreadRecords } from 'app/store/persistence/unreadRecords';
import { dropUnstoredValues } from 'app/store/persistent-state/dropUnstoredValues';
import { sessionUserChanged } from 'app/store/sessionUserChanged';
import { tryTwice } from 'app/utils/tryTwice';

/**
 * Ends all that outlives a sign-out, for the same person's return: somebody else takes over the phone, or the account is
 * gone. Whatever keeps something for a person belongs here or in `endSession`; a slice answers `sessionUserChanged`.
 */
export function forgetPerson(): AppThunk<Promise<void>> {
  return async (dispatch) => {
    dispatch(sessionUserChanged());
    await unreadRecords.drop();
    await dropUnstoredValues().catch(logFailure);
    // Stored anew by whoever searched after the sign-out, who may have been the former user.
    await resetProfessionalsFilter();
    await storage.removeMany([AsyncStorageKeys.SearchHistory]).catch(logFailure);
    void dispatch(LibraryThunks.loadLibrary());
  };
}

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
  LoggerService.error(error, { scope: 'forgetPerson' });
}
