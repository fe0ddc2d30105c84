import { fetchAndActivate, getAll, getRemoteConfig } from '@react-native-firebase/remote-config';
import { singleFlight } from 'app/utils/singleFlight';
import { withTimeLimit } from 'app/utils/withTimeLimit';
import type { RemoteConfigClient } from './remoteConfigClient';
import { toConfigTexts } from './toConfigTexts';

// The first screen waits for the fetch. One that ends later still serves the next start.
const TIME_LIMIT_MS = 5000;

// While a fetch runs, an iPhone answers a second one at once as if it had succeeded, and has only the defaults.
const fetchOnce = singleFlight(() => fetchAndActivate(getRemoteConfig()));

export const remoteConfigClient: RemoteConfigClient = {
  async setDefaults(defaults) {
    getRemoteConfig().defaultConfig = toConfigTexts(defaults);
  },

  async fetchAndActivate() {
    await withTimeLimit(fetchOnce(), TIME_LIMIT_MS);
  },

  getAll: () =>
    Object.fromEntries(
      Object.entries(getAll(getRemoteConfig())).map(([key, value]) => [
        key,
        { source: value.getSource(), asText: () => value.asString(), raw: value },
      ]),
    ),
};
