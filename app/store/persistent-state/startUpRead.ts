import { recoveryAllPersistedData } from './recoveryAllPersistedData';

let reading: Promise<void> | undefined;
let hasEnded = false;

/** The one read of all stored values in a run of the app. */
export const startUpRead = {
  /** Begins the read, unless it has begun, and resolves at its end. */
  run(): Promise<void> {
    reading ??= recoveryAllPersistedData().then(() => {
      hasEnded = true;
    });
    return reading;
  },
  hasEnded: () => hasEnded,
};
