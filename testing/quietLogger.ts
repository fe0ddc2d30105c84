import { LoggerService } from 'app/config/logging/LoggerService';

/** For a test that expects failures: keeps them off the console, and gives the spies, emptied. */
export function quietLogger() {
  const silence = (level: 'error' | 'warning' | 'info' | 'debug') =>
    jest.spyOn(LoggerService, level).mockClear().mockImplementation();
  return { error: silence('error'), warning: silence('warning'), info: silence('info'), debug: silence('debug') };
}
