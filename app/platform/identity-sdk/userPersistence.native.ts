import { secretStorage } from 'app/platform/secretStorage';
import { getReactNativePersistence, type Persistence, type ReactNativeAsyncStorage } from 'firebase/auth';

// The SDK's phone build has this export; its published types leave it out.
declare module 'firebase/auth' {
  function getReactNativePersistence(storage: ReactNativeAsyncStorage): Persistence;
}

export const userPersistence: Persistence = getReactNativePersistence({
  getItem: secretStorage.get,
  setItem: secretStorage.set,
  removeItem: secretStorage.remove,
});
