import { withLogger } from 'app/config/logging/lateLogger';
import { askUntilAnswered } from 'app/platform/askUntilAnswered';
import { Emitter } from 'app/utils/Emitter';
import { fetchRemoteValues } from './fetchRemoteValues';
import type { RemoteConfigValue } from './RemoteConfigValues';
import { remoteConfigDefaultValues } from './remoteConfigDefaultValues';

type FetchStatus = 'idle' | 'loading' | 'success' | 'failed';

interface SnapshotEvents {
  onFetchStatusChange: FetchStatus;
  onFetchStart: undefined;
  onFetchSuccess: undefined;
  onFetchFailed: unknown;
}

/**
 * The remote configuration of this run: the built-in defaults, and after one fetch the service's values over them. After a
 * failed fetch the run begins with the defaults, and the values follow as soon as they can be had.
 */
export class RemoteConfigSnapshot extends Emitter<SnapshotEvents> {
  private static instance: RemoteConfigSnapshot | undefined;

  readonly defaultValues = remoteConfigDefaultValues;
  readonly maxFetchRetry = 3;
  /** A successful fetch puts a new object here; the old one stays as it was. */
  values: Readonly<Record<string, unknown>> = JSON.parse(JSON.stringify(remoteConfigDefaultValues));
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

  getValue<Key extends string>(key: Key, values = this.values): RemoteConfigValue<Key> {
    return values[key] as RemoteConfigValue<Key>;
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
      await this.fetch();
    } catch (error) {
      this.error = error;
      this.setStatus('failed');
      this.emit('onFetchFailed', error);
      withLogger((logger) => logger.error(error, { scope: 'RemoteConfigSnapshot.load' }));
      void askUntilAnswered(() =>
        this.fetch().then(
          () => true,
          () => false,
        ),
      );
    }
  }

  private async fetch(): Promise<void> {
    const fetched = await fetchRemoteValues(this.defaultValues, this.maxFetchRetry);
    this.values = { ...this.values, ...fetched };
    this.error = undefined;
    this.setStatus('success');
    this.emit('onFetchSuccess');
  }

  private setStatus(status: FetchStatus): void {
    this.status = status;
    this.emit('onFetchStatusChange', status);
  }
}
