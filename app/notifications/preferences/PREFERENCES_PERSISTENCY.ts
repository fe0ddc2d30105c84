import type { PersistencyConfig } from 'app/store/persistent-state/PersistencyConfig';

export const PREFERENCES_PERSISTENCY: PersistencyConfig = { key: 'notification-settings', timeToLive: 'forever' };
