import { storage } from 'app/platform/storage';
import { tryTwice } from 'app/utils/tryTwice';

/**
 * A stored text by which a sign-out knows what pushes to end; an empty one stands for none. A text that a full storage
 * refuses counts until the app ends.
 */
export function pushRecord(key: string) {
  let refused: string | undefined;
  return {
    read: async (): Promise<string> => refused ?? (await tryTwice(() => storage.get(key))) ?? '',

    /** Fails when the storage does. */
    async write(text: string): Promise<void> {
      refused = text;
      await (text ? storage.set(key, text) : storage.remove(key));
      refused = undefined;
    },
  };
}
