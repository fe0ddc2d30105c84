import { http } from './http';
import { record } from './recorder';

export interface FlagProxySettings {
  url: string;
  clientKey: string;
  appName: string;
  environment: string;
  storage: {
    save(name: string, data: unknown): Promise<void>;
    get(name: string): Promise<unknown>;
  };
}

export interface FlagProxyContext {
  userId?: string;
  properties?: Record<string, string>;
}

export interface FlagProxy {
  start(settings: FlagProxySettings): void;
  updateContext(context: FlagProxyContext): void;
}

let settings: FlagProxySettings | undefined;
let context: FlagProxyContext = {};

async function askForToggles() {
  if (!settings) return;
  const { url, clientKey, appName, environment } = settings;
  const { status, text } = await http.send({
    method: 'POST',
    url,
    headers: { Authorization: clientKey, 'Content-Type': 'application/json' },
    body: JSON.stringify({ context: { appName, environment, ...context } }),
  });
  record('flagProxy', 'answer', status, text);
}

/** The local version asks the proxy once for each context and records the answer; it neither polls nor caches. */
export const flagProxy: FlagProxy = {
  start(givenSettings) {
    settings = givenSettings;
    record('flagProxy', 'start', settings);
    askForToggles();
  },
  updateContext(givenContext) {
    context = givenContext;
    record('flagProxy', 'updateContext', context);
    askForToggles();
  },
};
