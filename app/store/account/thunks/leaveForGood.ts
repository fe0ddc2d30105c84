import { LoggerService } from 'app/config/logging/LoggerService';
import { storage } from 'app/platform/storage';
import { AsyncStorageKeys } from 'app/services/session/AsyncStorageKeys';
import type { AppThunk } from 'app/store/AppThunk';
import { forgetPerson } from './forgetPerson';
import { signOut } from './signOut';

/** The id of who was here last, and the e-mail address that pushes were ordered for. */
const RECORDS_OF_THE_PERSON = [AsyncStorageKeys.LastSessionUserId, AsyncStorageKeys.MauticNotificationData];

/** After the account was deleted, nothing of its person stays on the phone. Never fails: the account is gone anyway. */
export function leaveForGood(): AppThunk<Promise<void>> {
  return async (dispatch) => {
    await dispatch(signOut()).catch(logFailure);
    await dispatch(forgetPerson());
    await storage.removeMany(RECORDS_OF_THE_PERSON).catch(logFailure);
  };
}

function logFailure(error: unknown): void {
  LoggerService.error(error, { scope: 'leaveForGood' });
}
