import { Emitter } from 'app/utils/Emitter';

export const DROPPED = Symbol('dropped');

const values = new Map<string, unknown>();
const changes = new Emitter<Record<string, unknown>>();

/** The values by storage key, shared by everybody who holds the same key. */
export const persistencyCache = {
  values,

  /** The keys that were written since the storage was last read: what that read finds for them is older. */
  writtenKeys: new Set<string>(),

  set(storageKey: string, value: unknown) {
    values.set(storageKey, value);
    changes.emit(storageKey, value);
  },

  /** The holders of the key go back to their initial value. */
  drop(storageKey: string) {
    values.delete(storageKey);
    changes.emit(storageKey, DROPPED);
  },

  /** Calls the listener with the held value, if there is one, and with every later one. */
  listen(storageKey: string, listener: (value: unknown) => void): () => void {
    const stop = changes.on(storageKey, listener);
    const held = values.get(storageKey);
    if (held) listener(held);
    return stop;
  },
};
