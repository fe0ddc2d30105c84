import { record } from './recorder';

export interface AdvertisingEvents {
  logEvent(name: string, params?: Record<string, unknown>): void;
  logPurchase(value: number, currency: string, params: Record<string, unknown>): void;
  /** Sends what is queued now. */
  flush(): void;
}

const DOOR = 'advertisingEvents';

/** The local version: it sends nothing and records what it was told. */
export const advertisingEvents: AdvertisingEvents = {
  logEvent: (name, params = {}) => record(DOOR, 'logEvent', name, params),
  logPurchase: (value, currency, params) => record(DOOR, 'logPurchase', value, currency, params),
  flush: () => record(DOOR, 'flush'),
};
