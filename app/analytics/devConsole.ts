import { LoggerService } from 'app/config/logging/LoggerService';

/** The trace of the analytics code. It is wordy, so it is off until the debugger sets `__REMOTEDEV__ = true`. */
export function devConsole(...values: unknown[]): void {
  if (__DEV__ && Reflect.get(globalThis, '__REMOTEDEV__')) LoggerService.debug(...values);
}
