import { network } from 'app/platform/network';
import { remoteConfigClient } from 'app/platform/remoteConfigClient';
import { withTimeLimit } from 'app/utils/withTimeLimit';
import { parseRemoteEntries } from './parseRemoteEntries';

/** For all tries together: the first screen waits for the end of the fetch. */
const TIME_LIMIT_MS = 10_000;

type Values = Record<string, unknown>;

/** The values that the service has set. Fails after the last try, at the time limit, or at once when offline. */
export async function fetchRemoteValues(defaults: Values, maxRetries: number): Promise<Values> {
  let isAwaited = true;

  async function tryUntilFetched(): Promise<Values> {
    await remoteConfigClient.setDefaults(defaults);
    for (let retries = 0; ; retries++) {
      try {
        await remoteConfigClient.fetchAndActivate();
        return parseRemoteEntries(remoteConfigClient.getAll(), defaults);
      } catch (error) {
        if (retries === maxRetries || !isAwaited) throw error;
      }
    }
  }

  try {
    return await withTimeLimit(Promise.race([tryUntilFetched(), failWhenOffline()]), TIME_LIMIT_MS);
  } finally {
    isAwaited = false;
  }
}

/** Fails when the phone surely has no network, since the client might wait for one. Otherwise it never ends. */
async function failWhenOffline(): Promise<never> {
  const report = await network.fetch().catch(() => undefined);
  if (report?.type === 'none') throw new Error('Remote configuration was not fetched: there is no network');
  return new Promise(() => {});
}
