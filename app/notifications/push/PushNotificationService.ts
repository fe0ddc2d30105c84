import { EventsAnalytics } from 'app/analytics/EventsAnalytics';
import { UsersAnalytics } from 'app/analytics/user/UsersAnalytics';
import { Environment } from 'app/config/environment/Environment';
import { LoggerService } from 'app/config/logging/LoggerService';
import { inFront, mayBeCovered } from 'app/navigation/inFront';
import { openAppSettings } from 'app/notifications/application-settings/openAppSettings';
import { type IdentityUser, identity } from 'app/platform/identity';
import { localNotifications } from 'app/platform/localNotifications';
import { type PushClick, type PushSubscriptionChange, pushClient } from 'app/platform/pushClient';
import { delay } from 'app/utils/delay';
import type { PushEvents, PushListener } from './PushEvents';

/** A silent server must not keep somebody signed in. */
const LOGOUT_LIMIT_MS = 2_000;

type EventName = keyof PushEvents;

/** Keeps the push client signed in as the app's user, and passes its events on. */
export class PushNotificationServiceImpl {
  private user: IdentityUser | null = null;
  private hasHeardOfUsers = false;
  private hasLoggedOut = false;

  private readonly events: { [Name in EventName]: Set<PushListener<Name>> } = {
    permissionChange: new Set(),
    subscriptionChange: new Set(),
    login: new Set(),
    logout: new Set(),
  };

  /** Tells a new listener the present state. */
  private readonly replays: { [Name in EventName]: (listener: PushListener<Name>) => Promise<unknown> } = {
    permissionChange: async (listener) => listener({ enabled: await this.isNotificationEnabled() }),
    subscriptionChange: (listener) => this.replaySubscription(listener),
    login: () => this.dispatchLoginEvent(),
    logout: async () => {},
  };

  constructor() {
    pushClient.initialize(Environment.ONESIGNAL_APP_ID);
    if (Environment.isProduction()) keepMessagesOffHelp();
    else pushClient.pauseInAppMessages(true);
    identity.onState((user) => this.followUser(user).catch(logFailure));
  }

  async initialize(): Promise<void> {
    pushClient.onPermissionChange((enabled) => this.onPermissionChange(enabled).catch(logFailure));
    pushClient.onClick(trackClick);
    pushClient.onSubscriptionChange((change) => this.onSubscriptionChange(change).catch(logFailure));
    await this.isNotificationEnabled();
  }

  /** The same function counts once. Returns the function that removes it. */
  addEventListener<Name extends EventName>(name: Name, listener: PushListener<Name>): () => void {
    const listeners = this.events[name];
    if (!listeners.has(listener)) {
      listeners.add(listener);
      this.replays[name](listener).catch(logFailure);
    }
    return () => listeners.delete(listener);
  }

  async login(userId: string, email?: string | null): Promise<void> {
    pushClient.login(userId);
    if (email) pushClient.addEmail(email);
    this.dispatchLoginEvent().catch(logFailure);
  }

  async dispatchLoginEvent(enabled?: boolean, subscriptionId?: string): Promise<void> {
    const { user } = this;
    if (!user) return;
    const isEnabled = await this.isNotificationEnabled();
    const id = subscriptionId ?? (await this.getSubscriptionId());
    // Somebody who has signed out meanwhile must not be registered again.
    if (this.user !== user) return;
    const email = user.email ?? undefined;
    void this.dispatch('login', { userId: user.uid, email, subscriptionId: id, enabled: enabled ?? isEnabled });
  }

  logout(): Promise<void> {
    this.hasLoggedOut = true;
    return this.onLogout();
  }

  async onLogout(): Promise<void> {
    this.user = null;
    // The next person on this phone must not read them.
    localNotifications.dismissAll().catch(logFailure);
    await Promise.race([this.dispatchLogoutEvent(), delay(LOGOUT_LIMIT_MS)]);
    pushClient.logout();
  }

  dispatchLogoutEvent(): Promise<void> {
    return this.dispatch('logout', undefined);
  }

  async isNotificationEnabled(): Promise<boolean> {
    const { alert, badge, sound } = await localNotifications.checkPermissions();
    const isEnabled = alert || badge || sound;
    noteForAnalytics(isEnabled);
    return isEnabled;
  }

  async isAllSet(): Promise<boolean> {
    return this.user !== null && this.isNotificationEnabled();
  }

  getSubscriptionId(): Promise<string | undefined> {
    return pushClient.getSubscriptionId();
  }

  getPushToken(): Promise<string | undefined> {
    return pushClient.getPushToken();
  }

  canRequestPermission(): Promise<boolean> {
    return pushClient.canRequestPermission();
  }

  /** Opens the phone's settings once the system no longer asks. Gives whether the permission is granted. */
  requestPermission(): Promise<boolean> {
    return pushClient.requestPermission(true);
  }

  navigateToSettings(): void {
    openAppSettings();
  }

  addTag(key: string, value: string): void {
    pushClient.addTag(key, value);
  }

  /** Calls every listener at once, and ends when all have, well or badly. */
  private async dispatch<Name extends EventName>(name: Name, event: PushEvents[Name]): Promise<void> {
    const call = async (listener: PushListener<Name>) => listener(event);
    await Promise.all([...this.events[name]].map((listener) => call(listener).catch(logFailure)));
  }

  private async followUser(user: IdentityUser | null): Promise<void> {
    // A start with a damaged session signs out before the identity provider reports the user. Don't log that user in.
    const isLeaving = this.hasLoggedOut && !this.hasHeardOfUsers;
    this.hasHeardOfUsers = true;
    if (isLeaving || user === this.user) return;
    this.user = user;
    await (user ? this.login(user.uid, user.email) : this.onLogout());
  }

  private async onPermissionChange(enabled: boolean): Promise<void> {
    noteForAnalytics(enabled);
    void this.dispatch('permissionChange', { enabled });
    await this.dispatchLoginEvent(enabled);
  }

  private async onSubscriptionChange({ previous, current }: PushSubscriptionChange): Promise<void> {
    const { id: subscriptionId, token: subscriptionToken, optedIn: enabled } = current;
    if (!subscriptionId || !subscriptionToken || subscriptionId === previous.id) return;
    void this.dispatch('subscriptionChange', {
      oldSubscriptionId: previous.id,
      subscriptionId,
      subscriptionToken,
      enabled,
    });
    await this.dispatchLoginEvent(enabled, subscriptionId);
  }

  private async replaySubscription(listener: PushListener<'subscriptionChange'>): Promise<void> {
    const [subscriptionId, subscriptionToken] = await Promise.all([this.getSubscriptionId(), this.getPushToken()]);
    if (!subscriptionId || !subscriptionToken) return;
    await listener({ subscriptionId, subscriptionToken, enabled: await this.isNotificationEnabled() });
  }
}

/** A campaign's message must not lie over urgent care or a call. */
function keepMessagesOffHelp(): void {
  let isPaused = false;
  function look() {
    if (isPaused === !mayBeCovered(inFront.get())) return;
    isPaused = !isPaused;
    pushClient.pauseInAppMessages(isPaused);
  }
  inFront.subscribe(look);
  look();
}

/** The push client opens the link of a push by itself. */
function trackClick({ additionalData = {} }: PushClick): void {
  const { eventKey, ...params } = additionalData;
  if (eventKey) EventsAnalytics.trackEvent(String(eventKey), params);
}

function noteForAnalytics(notificationsEnabled: boolean): void {
  UsersAnalytics.setProperties({ notificationsEnabled }).catch(logFailure);
}

function logFailure(error: unknown): void {
  LoggerService.error(error, { scope: 'PushNotificationService' });
}

export const PushNotificationService = new PushNotificationServiceImpl();
