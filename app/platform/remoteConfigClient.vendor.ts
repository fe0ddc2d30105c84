import { fetchAndActivate, getAll, getRemoteConfig } from '@react-native-firebase/remote-config';
import { singleFlight } from 'app/utils/singleFlight';
import type { RemoteConfigClient } from './remoteConfigClient';
import { toConfigTexts } from './toConfigTexts';

export const remoteConfigClient: RemoteConfigClient = {
  async setDefaults(defaults) {
    getRemoteConfig().defaultConfig = toConfigTexts(defaults);
  },

  // While a fetch runs, which may take a minute, an iPhone answers a second one at once as if it had succeeded, and has
  // only the defaults.
  fetchAndActivate: singleFlight(async () => {
    await fetchAndActivate(getRemoteConfig());
  }),

  getAll: () =>
    Object.fromEntries(
      Object.entries(getAll(getRemoteConfig())).map(([key, value]) => [
        key,
        { source: value.getSource(), asText: () => value.asString(), raw: value },
      ]),
    ),
};
