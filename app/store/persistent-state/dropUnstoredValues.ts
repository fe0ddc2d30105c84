import { storage } from 'app/platform/storage';
import { tryTwice } from 'app/utils/tryTwice';
import { persistencyCache } from './persistencyCache';

/** Drops the held values that are no longer stored: a sign-out empties the storage, but not the memory. */
export async function dropUnstoredValues(): Promise<void> {
  const heldKeys = [...persistencyCache.values.keys()];
  const storedKeys = new Set(await tryTwice(storage.keys));
  for (const key of heldKeys) if (!storedKeys.has(key)) persistencyCache.drop(key);
}
