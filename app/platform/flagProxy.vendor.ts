import { UnleashClient } from 'unleash-proxy-client';
import type { FlagProxy, FlagProxyContext } from './flagProxy';

let client: UnleashClient | undefined;
let context: FlagProxyContext = {};

export const flagProxy: FlagProxy = {
  start({ storage, ...settings }) {
    client?.stop();
    client = new UnleashClient({ ...settings, context, storageProvider: storage });
    client.start();
  },
  updateContext(givenContext) {
    context = givenContext;
    client?.updateContext(context);
  },
};
