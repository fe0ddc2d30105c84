import { attempt } from 'app/config/logging/attempt';
import { LoggerService } from 'app/config/logging/LoggerService';
import { storage } from 'app/platform/storage';
import { AsyncStorageKeys } from 'app/services/session/AsyncStorageKeys';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import type { AppThunk } from 'app/store/AppThunk';
import { resetProfessionalsFilter } from 'app/store/account/search-filter/storedProfessionalsFilter';
import { LibraryThunks } from 'app/store/library/LibraryThunks';
import { unreadRecords } from 'app/store/persistence/unreadRecords';
import { dropUnstoredValues } from 'app/store/persistent-state/dropUnstoredValues';
import { sessionUserChanged } from 'app/store/sessionUserChanged';
import { tryTwice } from 'app/utils/tryTwice';

/**
 * A sign-out keeps some things for the same person's return. This deletes them, because somebody else takes over the
 * phone or the account is gone. Code that keeps something about a person deletes it here or in `endSession`; a slice of
 * the store does so on `sessionUserChanged`.
 */
export function forgetPerson(): AppThunk<Promise<void>> {
  return async (dispatch) => {
    dispatch(sessionUserChanged());
    await unreadRecords.drop();
    await dropUnstoredValues().catch(logFailure);
    // The sign-out has deleted the search's filter and history, but the former user may have searched again since.
    await resetProfessionalsFilter();
    await storage.removeMany([AsyncStorageKeys.SearchHistory]).catch(logFailure);
    void dispatch(LibraryThunks.loadLibrary());
  };
}

const SOMEBODY = '-';
const NOBODY = 'nobody';

/**
 * Call it when the app starts with nobody signed in. A sign-out in an older version left the user's things on the phone,
 * but no id by which to know that user again. They go at the first such start, before a visitor adds any. Never fails.
 */
export function forgetUserOfOlderVersion(): AppThunk<Promise<void>> {
  return (dispatch, getState) =>
    attempt('forgetUserOfOlderVersion', async () => {
      // The welcome home, too, sets it to false, so it tells of a sign-out at the first start alone.
      const hasSignedOut = getState().welcome.isLoggedIn === false;
      // A session that the storage failed to read may be there at the next start.
      if (VelmoriApiAdapter.mayHaveSession || (await storage.get(AsyncStorageKeys.LastSessionUserId)) !== null) return;
      await storage.set(AsyncStorageKeys.LastSessionUserId, NOBODY);
      if (hasSignedOut) await dispatch(forgetPerson());
    });
}

/**
 * Deletes what another user has left on this phone. A former user's id that can't be read counts as another user's.
 * Without a former user nothing is deleted: a visitor's answers go along into the new account.
 */
export function forgetFormerUser(userId: string): AppThunk<Promise<void>> {
  return async (dispatch) => {
    const formerUserId = await tryTwice(() => storage.get(AsyncStorageKeys.LastSessionUserId)).catch(logFailure);
    if (formerUserId === userId) return;
    if (formerUserId !== null && formerUserId !== NOBODY) await dispatch(forgetPerson());
    try {
      await storage.set(AsyncStorageKeys.LastSessionUserId, userId);
    } catch (error) {
      logFailure(error);
      // The storage is full. Overwrite the old id with one character, or the former user would count as the same person
      // on returning.
      await storage.set(AsyncStorageKeys.LastSessionUserId, SOMEBODY).catch(logFailure);
    }
  };
}

function logFailure(error: unknown): undefined {
  LoggerService.error(error, { scope: 'forgetPerson' });
}
