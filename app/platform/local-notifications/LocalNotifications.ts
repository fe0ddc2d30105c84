export type NotificationLevel = 'min' | 'low' | 'default' | 'high' | 'max';

export interface NotificationContent {
  title?: string;
  message: string;
  priority?: NotificationLevel;
  importance?: NotificationLevel;
  /** Comes back as `data` when the notification is reported. */
  userInfo?: Record<string, unknown>;
  smallIcon?: string;
  largeIcon?: string;
  bigPictureUrl?: string;
}

export interface LocalNotification extends NotificationContent {
  id: number | string;
  channelId?: string;
}

export interface ScheduledLocalNotification extends LocalNotification {
  date: Date;
  repeatType?: 'day' | 'week';
  allowWhileIdle?: boolean;
}

export interface ReportedNotification {
  id: string;
  channelId?: string;
  /** True for a tap; false when the notification only arrived while the app was running. */
  userInteraction: boolean;
  data?: Record<string, unknown>;
  /** Tells the phone that the app has dealt with it. */
  finish?: () => void;
}

export interface NotificationChannel {
  id: string;
  name: string;
  description?: string;
  /** Android's scale, from 0 (none) to 5 (max). */
  importance: number;
  vibrate: boolean;
  /** On unless false. */
  sound?: boolean;
  group?: { id: string; name: string; description?: string };
}

export interface NotificationChannelDetails {
  id: string;
  name: string;
  /** The user has not switched the channel off. */
  enabled: boolean;
}

export interface NotificationPermissions {
  alert: boolean;
  badge: boolean;
  sound: boolean;
  /** iOS only: 0 not determined, 1 denied, 2 authorized, 3 provisional, 4 ephemeral. */
  authorizationStatus?: number;
  /** The system would still show its question. */
  canRequest: boolean;
}

export interface LocalNotifications {
  /** Sets the one handler of everything reported, the tap that opened the app included. Asks no permission. */
  configure(onNotification: (notification: ReportedNotification) => void): void;
  show(notification: LocalNotification): Promise<void>;
  schedule(notification: ScheduledLocalNotification): Promise<void>;
  cancel(id: string): Promise<void>;
  cancelAll(): Promise<void>;
  listPending(): Promise<{ id: string }[]>;
  /** The notifications on screen, which `dismiss` takes away. `cancel` is for those still to come. */
  listShown(): Promise<Pick<ReportedNotification, 'id' | 'data'>[]>;
  dismiss(id: string): Promise<void>;
  /** Takes away all that the phone shows for the app, whichever service has sent it. */
  dismissAll(): Promise<void>;

  channelExists(id: string): Promise<boolean>;
  /** Whether it was newly created; a channel that exists keeps its settings. */
  createChannel(channel: NotificationChannel): Promise<boolean>;
  listChannels(): Promise<NotificationChannelDetails[]>;

  checkPermissions(): Promise<NotificationPermissions>;
  /** Whether notifications are allowed afterwards. */
  requestPermission(options?: { fallbackToSettings?: boolean }): Promise<boolean>;
  onPermissionChange(listener: (isAllowed: boolean) => void): () => void;
}
