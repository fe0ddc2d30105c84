import { Emitter } from 'app/utils/Emitter';
import { localNotifications } from './localNotifications';
import { exposeControl, record } from './recorder';

export interface PushSubscription {
  id?: string;
  token?: string;
  optedIn: boolean;
}

export interface PushSubscriptionChange {
  previous: PushSubscription;
  current: PushSubscription;
}

export interface PushClick {
  /** What the sender attached, such as an `eventKey`. */
  additionalData?: Record<string, unknown>;
}

export interface PushClient {
  initialize(appId: string): void;
  /** Its own messages, which it draws over the whole app. While paused, none comes up; one that is up stays. */
  pauseInAppMessages(isPaused: boolean): void;
  login(externalId: string): void;
  addEmail(email: string): void;
  logout(): void;
  addTag(key: string, value: string): void;
  /** Whether the system would still show its question. */
  canRequestPermission(): Promise<boolean>;
  /** Whether it is granted. `fallbackToSettings` opens the phone's settings once the system no longer asks. */
  requestPermission(fallbackToSettings: boolean): Promise<boolean>;
  /** Ends all of its pushes to this phone, whoever is signed in, until `optIn`. */
  optOut(): void;
  /** Asks for the permission where that is missing. */
  optIn(): void;
  getSubscriptionId(): Promise<string | undefined>;
  getPushToken(): Promise<string | undefined>;
  onPermissionChange(listener: (isAllowed: boolean) => void): () => void;
  /** Only real clicks: a report without a notification is dropped here. */
  onClick(listener: (click: PushClick) => void): () => void;
  onSubscriptionChange(listener: (change: PushSubscriptionChange) => void): () => void;
}

const DOOR = 'pushClient';

const events = new Emitter<{ click: PushClick; subscription: PushSubscriptionChange }>();
let subscription: PushSubscription = { id: 'local-subscription', token: 'local-subscription-token', optedIn: true };

/** The local version: no push can reach it. It records what it was told; the permission is the device's own. */
export const pushClient: PushClient = {
  initialize: (appId) => record(DOOR, 'initialize', appId),
  pauseInAppMessages: (isPaused) => record(DOOR, 'pauseInAppMessages', isPaused),
  login: (externalId) => record(DOOR, 'login', externalId),
  addEmail: (email) => record(DOOR, 'addEmail', email),
  logout: () => record(DOOR, 'logout'),
  addTag: (key, value) => record(DOOR, 'addTag', key, value),
  canRequestPermission: async () => (await localNotifications.checkPermissions()).canRequest,
  requestPermission: (fallbackToSettings) => localNotifications.requestPermission({ fallbackToSettings }),
  optOut: () => record(DOOR, 'optOut'),
  optIn: () => record(DOOR, 'optIn'),
  getSubscriptionId: async () => subscription.id,
  getPushToken: async () => subscription.token,
  onPermissionChange: (listener) => localNotifications.onPermissionChange(listener),
  onClick: (listener) => events.on('click', listener),
  onSubscriptionChange: (listener) => events.on('subscription', listener),
};

/** The permission event follows `setPermission` of the local notifications' control. */
export const pushClientControl = {
  click: (additionalData?: Record<string, unknown>) => events.emit('click', { additionalData }),
  changeSubscription(current: PushSubscription): void {
    const previous = subscription;
    subscription = current;
    events.emit('subscription', { previous, current });
  },
};
exposeControl(DOOR, pushClientControl);
