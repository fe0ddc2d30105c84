import { LoggerService } from 'app/config/logging/LoggerService';
import { storage } from 'app/platform/storage';
import { tryTwice } from 'app/utils/tryTwice';

const keys = new Set<string>();

/**
 * Records that the storage failed to read in this run. They may be whole, so nothing is written over them. They are
 * deleted when their owner leaves, or the next person would find them.
 */
export const unreadRecords = {
  /** Reads once more after a failure, and passes on the second one. */
  read<Value>(key: string, read: () => Promise<Value>): Promise<Value> {
    return tryTwice(read).catch((error) => {
      keys.add(key);
      throw error;
    });
  },

  has: (key: string) => keys.has(key),

  /** Removes them. Never fails. */
  async drop(): Promise<void> {
    const dropped = [...keys];
    keys.clear();
    if (dropped.length === 0) return;
    await storage.removeMany(dropped).catch((error) => LoggerService.error(error, { scope: 'unreadRecords.drop' }));
  },
};
