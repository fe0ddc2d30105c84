import { LoggerService } from 'app/config/logging/LoggerService';
import { storage } from 'app/platform/storage';
import { tryTwice } from 'app/utils/tryTwice';
import { AsyncStorageKeys } from './AsyncStorageKeys';

const KEPT_PATTERN = /persist:|schedule:/i;
const KEPT_KEYS: string[] = [
  AsyncStorageKeys.NotificationsStatus,
  AsyncStorageKeys.MinimumVersionToWelcomeFlow,
  AsyncStorageKeys.ReleasedWelcomeFlow,
  AsyncStorageKeys.UserNotificationToken,
  AsyncStorageKeys.MauticNotificationData,
  AsyncStorageKeys.NewSeal,
];

/** Empties the storage at sign-out, but for the store's slices and what belongs to the phone. Never fails. */
export async function clearSafe(): Promise<void> {
  try {
    // When the storage can't list its keys, at least those with a name here go, the talk with the bot among them.
    const keys = await tryTwice(storage.keys).catch(() => Object.values(AsyncStorageKeys));
    await storage.removeMany(keys.filter((key) => !KEPT_PATTERN.test(key) && !KEPT_KEYS.includes(key)));
  } catch (error) {
    LoggerService.error(error, { scope: 'clearSafe' });
  }
}
