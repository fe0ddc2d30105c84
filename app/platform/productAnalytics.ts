import { record } from './recorder';

export interface ProductAnalytics {
  logEvent(name: string, params?: Record<string, unknown>): Promise<void>;
  logScreenView(screen: { screenClass: string; screenName: string }): Promise<void>;
  setUserId(id: string): Promise<void>;
  setUserProperties(properties: Record<string, string>): Promise<void>;
  /** Forgets the user and everything that the phone still holds. */
  resetData(): Promise<void>;
}

const DOOR = 'productAnalytics';

/** The local version: it sends nothing and records what it was told. */
export const productAnalytics: ProductAnalytics = {
  logEvent: async (name, params = {}) => record(DOOR, 'logEvent', name, params),
  logScreenView: async (screen) => record(DOOR, 'logScreenView', screen),
  setUserId: async (id) => record(DOOR, 'setUserId', id),
  setUserProperties: async (properties) => record(DOOR, 'setUserProperties', properties),
  resetData: async () => record(DOOR, 'resetData'),
};
