import { getCrashlytics, log, recordError, setAttributes, setUserId } from '@react-native-firebase/crashlytics';
import type { Crashlytics } from './crashlytics';

export const crashlytics: Crashlytics = {
  recordError: (error) => recordError(getCrashlytics(), error),
  log: (message) => log(getCrashlytics(), message),
  setUserId: (userId) => setUserId(getCrashlytics(), userId ?? ''),
  setAttributes: (attributes) => setAttributes(getCrashlytics(), attributes),
};
