/** For credentials. Its entries are not among the keys of `storage`: whoever stores one also removes it. */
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
