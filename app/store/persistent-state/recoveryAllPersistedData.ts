/*
 * Reads the stored values of this group in one go and hands them to their holders through
 * persistencyCache. Values written while the read is under way win over what it finds. If the read
 * fails twice, the cache stays as it was and persistDataOnStorage stops writing for the group.
 */
import { LoggerService } from 'app/config/logging/LoggerService';
import { storage } from 'app/platform/storage';
import { unreadRecords } from 'app/store/persistence/unreadRecords';
import { isRecord } from 'app/utils/isRecord';
import { jsonWithDates } from 'app/utils/jsonWithDates';
import { PERSISTENCY_PREFIX } from './PersistencyConfig';
import { persistencyCache } from './persistencyCache';

/** Brings the cache in line with the storage, and deletes what has expired or cannot be read. Never fails. */
export async function recoveryAllPersistedData(): Promise<ReadonlyMap<string, unknown>> {
  const { values, writtenKeys } = persistencyCache;
  // Must happen before the read begins: keys added from here on mark values newer than the texts
  // being fetched.
  writtenKeys.clear();
  try {
    const { keys, texts } = await unreadRecords.read(PERSISTENCY_PREFIX, readTexts);
    const uselessKeys: string[] = [];
    // Held keys are included, so a value whose record is gone leaves the cache too.
    for (const key of new Set([...values.keys(), ...keys])) {
      if (writtenKeys.has(key)) continue;
      const stored = read(key, texts.get(key));
      if (stored) {
        persistencyCache.set(key, stored.data);
      } else {
        values.delete(key);
        // A key that was only held in memory has nothing to delete in the storage.
        if (texts.has(key)) uselessKeys.push(key);
      }
    }
    if (uselessKeys.length > 0) await storage.removeMany(uselessKeys);
  } catch (error) {
    LoggerService.error(error, { scope: 'recoveryAllPersistedData' });
  }
  return values;
}

async function readTexts() {
  // Compares in lower case, so keys with the prefix in another case are found as well.
  const keys = (await storage.keys()).filter((key) => key.toLowerCase().startsWith(PERSISTENCY_PREFIX.toLowerCase()));
  return { keys, texts: new Map(await storage.getMany(keys)) };
}

/**
 * The data comes wrapped in a record, so that a stored null or false is not taken for a missing
 * value.
 */
function read(key: string, text?: string | null): { data: unknown } | undefined {
  if (!text) return undefined;
  try {
    const stored = jsonWithDates.parse(text);
    if (!isRecord(stored)) throw new TypeError('Not a record');
    // "forever" is no number and never expires. A record with 1,060,000 is still good at that very
    // millisecond and expired one later.
    const hasExpired = typeof stored.timeToLive === 'number' && stored.timeToLive < Date.now();
    return hasExpired ? undefined : { data: stored.data };
  } catch {
    // Not the parser's own error: its message quotes the text.
    LoggerService.error(new Error(`The stored "${key}" could not be read and was dropped.`), {
      scope: 'recoveryAllPersistedData',
    });
    return undefined;
  }
}
