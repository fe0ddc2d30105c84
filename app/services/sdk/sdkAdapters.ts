export interface CacheEntry {
  data: unknown;
  /** Milliseconds since the epoch. */
  storedAt: number;
}

export interface CacheAdapter {
  get(key: string): Promise<CacheEntry | undefined>;
  set(key: string, entry: CacheEntry): Promise<void>;
  clear(): Promise<void>;
}

export interface LoggerAdapter {
  error(error: unknown, context?: Record<string, unknown>): void;
}

export interface ConnectivityAdapter {
  isConnected(): Promise<boolean>;
}
