import { Environment } from 'app/config/environment/Environment';
import { LoggerService } from 'app/config/logging/LoggerService';
import { flagProxy } from 'app/platform/flagProxy';
import { storage } from 'app/platform/storage';

export function startFlagProxy(): void {
  flagProxy.start({
    url: Environment.UNLEASH_URL,
    clientKey: Environment.UNLEASH_TOKEN,
    appName: Environment.UNLEASH_APP,
    environment: Environment.UNLEASH_ENVIRONMENT,
    storage: { save: (name, data) => storage.set(name, JSON.stringify(data)), get: readItem },
  });
}

async function readItem(name: string): Promise<unknown> {
  try {
    const text = await storage.get(name);
    return text ? JSON.parse(text) : undefined;
  } catch (error) {
    LoggerService.warning(error, { scope: 'startFlagProxy.readItem', item: name });
    return undefined;
  }
}
