import { storage } from 'app/platform/storage';
import { isRecord } from 'app/utils/isRecord';
import md5 from 'blueimp-md5';
import type { CacheAdapter, CacheEntry } from './sdkAdapters';

const PREFIX = 'response-cache::';

export class StorageCacheAdapter implements CacheAdapter {
  async get(key: string): Promise<CacheEntry | undefined> {
    const text = await storage.get(storageKeyOf(key));
    if (text === null) return undefined;
    const entry = parseEntry(text);
    if (!entry) throw new Error('A cached response could not be read');
    return entry;
  }

  set(key: string, entry: CacheEntry): Promise<void> {
    return storage.set(storageKeyOf(key), JSON.stringify(entry));
  }

  async clear(): Promise<void> {
    const keys = await storage.keys();
    await storage.removeMany(keys.filter((key) => key.startsWith(PREFIX)));
  }
}

/** Hashed, because an address can be long and can tell what somebody searched for. */
function storageKeyOf(key: string): string {
  return PREFIX + md5(key);
}

function parseEntry(text: string): CacheEntry | undefined {
  try {
    const entry: unknown = JSON.parse(text);
    if (!isRecord(entry) || typeof entry.storedAt !== 'number') return undefined;
    return { data: entry.data, storedAt: entry.storedAt };
  } catch {
    return undefined;
  }
}
