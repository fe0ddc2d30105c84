import type {
  NotificationChannel,
  NotificationChannelDetails,
} from 'app/platform/local-notifications/LocalNotifications';

/** "denied" is not granted yet: the system may still ask. */
export type AndroidPermission = 'granted' | 'denied' | 'never_ask_again';

export interface NotificationSettings {
  notificationsEnabled(): Promise<boolean>;
  notificationChannelEnabled(id: string): Promise<boolean>;
  notificationChannelsDetails(): Promise<NotificationChannelDetails[]>;
  /** Fails when the channel does not exist afterwards. */
  createNotificationChannel(channel: NotificationChannel): Promise<void>;
  checkPermissions(): Promise<AndroidPermission>;
}

/** What the phone's settings hold for the app. Only `openSettings` and `canOpenSettings` matter on iPhones. */
export interface SystemSettings extends NotificationSettings {
  openSettings(): Promise<void>;
  canOpenSettings(): Promise<boolean>;
  getSoftMenuBarHeight(): Promise<number>;
  checkIsScheduleExactAlarmPermission(): Promise<boolean>;
  /** Whether the permission is granted afterwards. */
  askScheduleExactAlarmPermission(): Promise<boolean>;
}
