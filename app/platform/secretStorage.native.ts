import * as SecureStore from 'expo-secure-store';
import type { SecretStorage } from './secretStorage';

// Readable while a push wakes the locked phone, and never carried to another phone by a backup.
const OPTIONS = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** The protected storage takes only letters, digits, ".", "-" and "_" in a key. */
function toSafeKey(key: string): string {
  return key.replace(/[^a-z0-9.-]/gi, (character) => `_${character.charCodeAt(0).toString(16)}_`);
}

export const secretStorage: SecretStorage = {
  get: (key) => SecureStore.getItemAsync(toSafeKey(key), OPTIONS),
  set: (key, value) => SecureStore.setItemAsync(toSafeKey(key), value, OPTIONS),
  remove: (key) => SecureStore.deleteItemAsync(toSafeKey(key), OPTIONS),
};
