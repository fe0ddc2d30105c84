import { LoggerService } from 'app/config/logging/LoggerService';
import { GTMBridge, type GtmTrigger } from 'app/platform/GTMBridge';
import { GTMFunctions } from './GTMFunctions';

export const GTMApi = {
  /** Once a run: the subscription is never ended. */
  startListening(): void {
    GTMBridge.onFunctionTrigger(handleTrigger);
  },
};

function handleTrigger({ functionName, ...values }: GtmTrigger): void {
  if (!functionName) {
    LoggerService.error(new Error('No functionName parameter in GTM Tag.'));
    return;
  }
  LoggerService.debug(`Calling GTM ${functionName} handler`);
  if (!isKnownFunction(functionName)) return;

  try {
    GTMFunctions[functionName](toArguments(values));
  } catch (cause) {
    const error = cause instanceof Error ? cause : new Error(String(cause));
    error.message += ` + function name: ${functionName}`;
    LoggerService.error(error);
  }
}

function isKnownFunction(name: string): name is keyof typeof GTMFunctions {
  return Object.hasOwn(GTMFunctions, name);
}

function toArguments(values: Record<string, unknown>): Record<string, unknown> {
  return Object.fromEntries(
    Object.entries(values)
      .filter(([, value]) => value !== undefined && value !== null)
      .map(([name, value]) => [name, value === 'true' || value === 'false' ? value === 'true' : value]),
  );
}
