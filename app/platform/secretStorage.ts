/** For credentials. The sign-out empties only `storage`, so the code that stores an entry here must also remove it. */
export interface SecretStorage {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
}

const PREFIX = 'velmori.secret.';

/** A browser has no protected storage: here the entries are merely kept apart. */
export const secretStorage: SecretStorage = {
  get: async (key) => localStorage.getItem(PREFIX + key),
  set: async (key, value) => localStorage.setItem(PREFIX + key, value),
  remove: async (key) => localStorage.removeItem(PREFIX + key),
};
