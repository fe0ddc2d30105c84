export interface KeyValueStorage {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
  keys(): Promise<string[]>;
  getMany(keys: readonly string[]): Promise<(readonly [key: string, value: string | null])[]>;
  removeMany(keys: readonly string[]): Promise<void>;
}

// Other doors share the browser's one storage. As on a phone, clearing the app's keys must not reach theirs.
const KEY_OF_ANOTHER_DOOR = /^(velmori\.|firebase:)/;

export const storage: KeyValueStorage = {
  get: async (key) => localStorage.getItem(key),
  set: async (key, value) => localStorage.setItem(key, value),
  remove: async (key) => localStorage.removeItem(key),
  keys: async () => Object.keys(localStorage).filter((key) => !KEY_OF_ANOTHER_DOOR.test(key)),
  getMany: async (keys) => keys.map((key) => [key, localStorage.getItem(key)]),
  async removeMany(keys) {
    for (const key of keys) localStorage.removeItem(key);
  },
};
