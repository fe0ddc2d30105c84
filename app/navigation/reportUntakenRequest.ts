import { Environment } from 'app/config/environment/Environment';
import { LoggerService } from 'app/config/logging/LoggerService';

/** To the user such a request is a button that does nothing, so developers are told. */
export function reportUntakenRequest(names: readonly string[]): void {
  if (Environment.isProduction()) return;
  const message = `No navigator around the current screen knows ${names.join(' > ')}`;
  LoggerService.debug(message);
  // A browser treats this as an uncaught error, so the browser test in which it happens fails.
  globalThis.reportError?.(new Error(message));
}
