import { record } from './recorder';

/** What the app tells the attribution service. The links that it opens come through `incomingLinks`. */
export interface Attribution {
  setIdentity(identity: string): void;
  /** Whether the service has an event of its own by this name. */
  isStandardEvent(name: string): boolean;
  logStandardEvent(name: string, customData: Record<string, unknown>): void;
  logCustomEvent(name: string, customData: Record<string, unknown>): void;
}

const DOOR = 'attribution';

const LOCAL_STANDARD_EVENTS = ['AddToCart', 'CompleteRegistration', 'Login', 'Purchase', 'Search', 'Subscribe'];

/** The local version: it sends nothing and records what it was told. */
export const attribution: Attribution = {
  setIdentity: (identity) => record(DOOR, 'setIdentity', identity),
  isStandardEvent: (name) => LOCAL_STANDARD_EVENTS.includes(name),
  logStandardEvent: (name, customData) => record(DOOR, 'logStandardEvent', name, customData),
  logCustomEvent: (name, customData) => record(DOOR, 'logCustomEvent', name, customData),
};
