import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { watchSessionUser } from 'app/services/session/watchSessionUser';
import { addressOf } from './addressOf';
import type { CachePolicy, HttpRequest, HttpResponse } from './HttpRequest';
import type { CacheAdapter, CacheEntry, ConnectivityAdapter, LoggerAdapter } from './sdkAdapters';

/** Applies a request's cache policy. When the storage fails, the request goes on as if there were no cache. */
export class ResponseCache {
  constructor(
    private readonly entries: CacheAdapter,
    private readonly connectivity: ConnectivityAdapter,
    private readonly logger: LoggerAdapter,
  ) {}

  async answer(request: HttpRequest, askServer: () => Promise<HttpResponse>): Promise<HttpResponse> {
    const { cachePolicy, fits } = request.options;
    if (!cachePolicy || cachePolicy.policy === 'none') return askServer();

    const isSameUser = watchSessionUser();
    const key = JSON.stringify([request.method, addressOf(request), VelmoriApiAdapter.currentUserId]);
    const stored = await this.findUsable(key, cachePolicy).catch(this.logFailure);
    if (stored && fits?.(stored.data) !== false) return { data: stored.data };

    // The answer is as old as its request: the phone may have slept for a night between the two.
    const storedAt = Date.now();
    const response = await askServer();
    // An answer that comes after the sign-out must not fill the cache that was just emptied.
    if (isSameUser()) await this.entries.set(key, { data: response.data, storedAt }).catch(this.logFailure);
    return response;
  }

  clear(): Promise<void> {
    return this.entries.clear().catch(this.logFailure);
  }

  private async findUsable(key: string, { policy, maxAge = 0 }: CachePolicy): Promise<CacheEntry | undefined> {
    if (policy === 'on-no-connection') {
      return (await this.connectivity.isConnected()) ? undefined : this.entries.get(key);
    }
    const entry = await this.entries.get(key);
    return entry && Math.abs(Date.now() - entry.storedAt) < maxAge * 1000 ? entry : undefined;
  }

  private readonly logFailure = (error: unknown): undefined => {
    this.logger.error(error, { scope: 'ResponseCache' });
  };
}
