import { LoggerService } from 'app/config/logging/LoggerService';
import { storage } from 'app/platform/storage';
import { AsyncStorageKeys } from 'app/services/session/AsyncStorageKeys';
import type { AppThunk } from 'app/store/AppThunk';
import { resetProfessionalsFilter } from 'app/store/account/search-filter/storedProfessionalsFilter';
import { LibraryThunks } from 'app/store/library/LibraryThunks';
import { dropUnstoredValues } from 'app/store/persistent-state/dropUnstoredValues';
import { sessionUserChanged } from 'app/store/sessionUserChanged';

/**
 * Some slices outlive a sign-out, for the same person's return; somebody else must not see them.
 * Without a former user nothing is dropped: a visitor's answers go along into the new account.
 */
export function forgetFormerUser(userId: string): AppThunk<Promise<void>> {
  return async (dispatch) => {
    const formerUserId = await storage.get(AsyncStorageKeys.LastSessionUserId).catch(logFailure);
    if (formerUserId === userId) return;
    if (formerUserId) {
      dispatch(sessionUserChanged());
      await dropUnstoredValues().catch(logFailure);
      // Stored anew by whoever searched after the sign-out, who may have been the former user.
      await resetProfessionalsFilter();
      await storage.removeMany([AsyncStorageKeys.SearchHistory]).catch(logFailure);
      void dispatch(LibraryThunks.loadLibrary());
    }
    await storage.set(AsyncStorageKeys.LastSessionUserId, userId).catch(logFailure);
  };
}

function logFailure(error: unknown): undefined {
  LoggerService.error(error, { scope: 'forgetFormerUser' });
}
