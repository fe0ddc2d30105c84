export interface PushLoginEvent {
  userId: string;
  email?: string;
  subscriptionId?: string;
  /** Notifications are allowed on this phone. */
  enabled: boolean;
}

export interface PushSubscriptionEvent {
  oldSubscriptionId?: string;
  subscriptionId: string;
  subscriptionToken: string;
  enabled: boolean;
}

/** "login" comes in bursts and "logout" may come more than once: every listener must bear repeats. */
export interface PushEvents {
  permissionChange: { enabled: boolean };
  subscriptionChange: PushSubscriptionEvent;
  login: PushLoginEvent;
  logout: undefined;
}

export type PushListener<Name extends keyof PushEvents> = (event: PushEvents[Name]) => unknown;
