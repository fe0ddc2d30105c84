import { fetchAndActivate, getAll, getRemoteConfig } from '@react-native-firebase/remote-config';
import { withTimeLimit } from 'app/utils/withTimeLimit';
import type { RemoteConfigClient } from './remoteConfigClient';
import { toConfigTexts } from './toConfigTexts';

// The first screen waits for the fetch. One that ends later still serves the next start.
const TIME_LIMIT_MS = 5000;

export const remoteConfigClient: RemoteConfigClient = {
  async setDefaults(defaults) {
    getRemoteConfig().defaultConfig = toConfigTexts(defaults);
  },

  async fetchAndActivate() {
    await withTimeLimit(fetchAndActivate(getRemoteConfig()), TIME_LIMIT_MS);
  },

  getAll: () =>
    Object.fromEntries(
      Object.entries(getAll(getRemoteConfig())).map(([key, value]) => [
        key,
        { source: value.getSource(), asText: () => value.asString(), raw: value },
      ]),
    ),
};
