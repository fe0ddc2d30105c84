import { type TurboModule, TurboModuleRegistry } from 'react-native';
import type { ForgetCookies } from './forgetCookies';

interface Networking extends TurboModule {
  clearCookies(onDone: () => void): void;
}

/** Those of requests and, on Android, of every page in the app. On iPhones the pages' own are out of reach. */
export const forgetCookies: ForgetCookies = () =>
  // Where Android lacks its web view, no answer comes.
  TurboModuleRegistry.get<Networking>('Networking')?.clearCookies(() => {});
