import { type TurboModule, TurboModuleRegistry } from 'react-native';
import type { ForgetCookies } from './forgetCookies';

interface Networking extends TurboModule {
  clearCookies(onDone: () => void): void;
}

/** Deletes the cookies of requests and, on Android, of every web page in the app. On iPhones the pages keep theirs. */
export const forgetCookies: ForgetCookies = () =>
  // Nobody waits for the answer: on an Android phone without a web view it never comes.
  TurboModuleRegistry.get<Networking>('Networking')?.clearCookies(() => {});
