export const PERSISTENCY_PREFIX = 'SelectorPersistency';

export interface PersistencyConfig {
  key: string;
  /** In seconds; "forever" unless given. */
  timeToLive?: number | 'forever';
}

export const storageKeyOf = (key: string) => `${PERSISTENCY_PREFIX}::${key}`;
