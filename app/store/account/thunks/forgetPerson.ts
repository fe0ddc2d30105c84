import { attempt } from 'app/config/logging/attempt';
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

/**
 * Call it when the app starts with nobody signed in. A sign-out in an older version left the user's things on the phone
 * without an id, so whoever signs in next counts as somebody else. Never fails.
 */
export function noteFormerUser(): AppThunk<Promise<void>> {
  return (_dispatch, getState) =>
    attempt('noteFormerUser', async () => {
      // It is absent until somebody has signed out.
      if (getState().welcome.isLoggedIn !== false) return;
      if (await storage.get(AsyncStorageKeys.LastSessionUserId)) return;
      await storage.set(AsyncStorageKeys.LastSessionUserId, SOMEBODY);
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
    if (formerUserId !== null) await dispatch(forgetPerson());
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
