import { storage } from 'app/platform/storage';
import { type PersistencyConfig, storageKeyOf } from './PersistencyConfig';

/** The stored text as it is: no cache, no expiry, no dates. */
export function getPersistentState({ key }: PersistencyConfig): Promise<string | null> {
  return storage.get(storageKeyOf(key));
}
