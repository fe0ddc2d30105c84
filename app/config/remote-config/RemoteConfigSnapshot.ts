import { withLogger } from 'app/config/logging/lateLogger';
import { network } from 'app/platform/network';
import { remoteConfigClient } from 'app/platform/remoteConfigClient';
import { Emitter } from 'app/utils/Emitter';
import { withTimeLimit } from 'app/utils/withTimeLimit';
import { parseRemoteEntries } from './parseRemoteEntries';
import type { RemoteConfigValue } from './RemoteConfigValues';
import { remoteConfigDefaultValues } from './remoteConfigDefaultValues';

/** For all tries together: the first screen waits for the end of the fetch. */
const FETCH_TIME_LIMIT_MS = 10_000;

export type FetchStatus = 'idle' | 'loading' | 'success' | 'failed';

interface SnapshotEvents {
  onFetchStatusChange: FetchStatus;
  onFetchStart: undefined;
  onFetchSuccess: undefined;
  onFetchFailed: unknown;
}

/** The remote configuration of this run: the built-in defaults, and after one fetch the service's values over them. */
export class RemoteConfigSnapshot extends Emitter<SnapshotEvents> {
  private static instance: RemoteConfigSnapshot | undefined;

  readonly defaultValues = remoteConfigDefaultValues;
  readonly maxFetchRetry = 3;
  private readonly values: Record<string, unknown> = JSON.parse(JSON.stringify(remoteConfigDefaultValues));
  private status: FetchStatus = 'idle';
  private error: unknown;
  private readonly fetchEnded = this.load();

  /** The first call starts the fetch. */
  static getInstance(): RemoteConfigSnapshot {
    RemoteConfigSnapshot.instance ??= new RemoteConfigSnapshot();
    return RemoteConfigSnapshot.instance;
  }

  get fetchStatus(): FetchStatus {
    return this.status;
  }

  get fetchError(): unknown {
    return this.error;
  }

  getValue<Key extends string>(key: Key): RemoteConfigValue<Key> {
    return this.values[key] as RemoteConfigValue<Key>;
  }

  /** The value once the fetch has ended, well or badly. */
  async getRemoteValue<Key extends string>(key: Key): Promise<RemoteConfigValue<Key>> {
    await this.fetchEnded;
    return this.getValue(key);
  }

  private async load(): Promise<void> {
    this.setStatus('loading');
    this.emit('onFetchStart');
    try {
      const fetched = await withTimeLimit(Promise.race([this.fetch(), failWhenOffline()]), FETCH_TIME_LIMIT_MS);
      Object.assign(this.values, fetched);
    } catch (error) {
      this.error = error;
      this.setStatus('failed');
      this.emit('onFetchFailed', error);
      withLogger((logger) => logger.error(error, { scope: 'RemoteConfigSnapshot.load' }));
      return;
    }
    this.setStatus('success');
    this.emit('onFetchSuccess');
  }

  private async fetch(): Promise<Record<string, unknown>> {
    await remoteConfigClient.setDefaults(this.defaultValues);
    for (let retries = 0; ; retries++) {
      try {
        await remoteConfigClient.fetchAndActivate();
        return parseRemoteEntries(remoteConfigClient.getAll(), this.defaultValues);
      } catch (error) {
        if (retries === this.maxFetchRetry || this.status === 'failed') throw error;
      }
    }
  }

  private setStatus(status: FetchStatus): void {
    this.status = status;
    this.emit('onFetchStatusChange', status);
  }
}

/** Settles only when the phone is sure to have no network, where the client might wait for one. */
async function failWhenOffline(): Promise<never> {
  const report = await network.fetch().catch(() => undefined);
  if (report?.type === 'none') throw new Error('Remote configuration was not fetched: there is no network');
  return new Promise(() => {});
}
