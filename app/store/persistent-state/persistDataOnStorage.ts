/*
 * Shares a value through persistencyCache and writes it to the storage with its moment of expiry.
 */
import { LoggerService } from 'app/config/logging/LoggerService';
import { storage } from 'app/platform/storage';
import { unreadRecords } from 'app/store/persistence/unreadRecords';
import { jsonWithDates } from 'app/utils/jsonWithDates';
import { PERSISTENCY_PREFIX, type PersistencyConfig, storageKeyOf } from './PersistencyConfig';
import { persistencyCache } from './persistencyCache';

/** Gives the value to every holder of the key at once, then stores it. Never fails. */
export async function persistDataOnStorage(
  data: unknown,
  { key, timeToLive = 'forever' }: PersistencyConfig,
): Promise<void> {
  const storageKey = storageKeyOf(key);
  try {
    // Seconds become a moment in milliseconds: 60 given at 1,000,000 expires at 1,060,000.
    const expiry = timeToLive === 'forever' ? timeToLive : Date.now() + timeToLive * 1000;
    // Comes before the cache, so data that cannot be turned into text reaches no holder.
    const text = jsonWithDates.stringify({ timeToLive: expiry, data });
    // Makes a recoveryAllPersistedData under way skip this key and its older text.
    persistencyCache.writtenKeys.add(storageKey);
    persistencyCache.set(storageKey, data);
    // After a failed read of this group, the value stays in memory only.
    if (!unreadRecords.has(PERSISTENCY_PREFIX)) await storage.set(storageKey, text);
  } catch (error) {
    LoggerService.error(error, { scope: 'persistDataOnStorage', key });
  }
}
