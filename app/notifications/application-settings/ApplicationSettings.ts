import { LoggerService } from 'app/config/logging/LoggerService';
import type {
  NotificationChannel,
  NotificationChannelDetails,
} from 'app/platform/local-notifications/LocalNotifications';
import { os } from 'app/platform/os';
import type { AndroidPermission } from 'app/platform/system-settings/SystemSettings';
import { systemSettings } from 'app/platform/systemSettings';

/** The app's place in the phone's settings. What only Android has is answered on iOS too, so callers need not check. */
class ApplicationSettingsModule {
  private softMenuHeight = 0;

  constructor() {
    this.init().catch((error) => LoggerService.error(error, { scope: 'ApplicationSettings.init' }));
  }

  async init(): Promise<void> {
    this.softMenuHeight = os.name === 'ios' ? 0 : await systemSettings.getSoftMenuBarHeight();
  }

  open(): Promise<void> {
    return systemSettings.openSettings();
  }

  canOpen(): Promise<boolean> {
    return systemSettings.canOpenSettings();
  }

  async androidNotificationsEnabled(): Promise<boolean> {
    return isMissingHere('androidNotificationsEnabled') || systemSettings.notificationsEnabled();
  }

  async androidNotificationChannelEnabled(id: string): Promise<boolean> {
    return isMissingHere('androidNotificationChannelEnabled') || systemSettings.notificationChannelEnabled(id);
  }

  getAndroidNotificationChannelsDetails(): Promise<NotificationChannelDetails[] | undefined>;
  getAndroidNotificationChannelsDetails(id: string): Promise<NotificationChannelDetails | undefined>;
  async getAndroidNotificationChannelsDetails(id?: string) {
    if (isMissingHere('getAndroidNotificationChannelsDetails')) return undefined;
    const channels = await systemSettings.notificationChannelsDetails();
    return id === undefined ? channels : channels.find((channel) => channel.id === id);
  }

  async androidCreateNotificationChannel(channel: NotificationChannel): Promise<true> {
    if (!isMissingHere('androidCreateNotificationChannel')) await systemSettings.createNotificationChannel(channel);
    return true;
  }

  /** 0 until the phone has answered, a moment after the start. */
  getSoftMenuBarHeight(): number {
    return this.softMenuHeight;
  }

  checkPushPermissionAndroid(): Promise<AndroidPermission> {
    return isMissingHere('checkPushPermissionAndroid') ? Promise.reject() : systemSettings.checkPermissions();
  }

  async checkIsScheduleExactAlarmPermission(): Promise<boolean> {
    return isMissingHere('checkIsScheduleExactAlarmPermission') || systemSettings.checkIsScheduleExactAlarmPermission();
  }

  async askScheduleExactAlarmPermission(): Promise<boolean> {
    return isMissingHere('askScheduleExactAlarmPermission') || systemSettings.askScheduleExactAlarmPermission();
  }
}

/** True on iOS, where the call is also logged as a mistake. */
function isMissingHere(method: keyof ApplicationSettingsModule): boolean {
  if (os.name !== 'ios') return false;
  LoggerService.error(new Error(`Method ${method} is only available for android`));
  return true;
}

export const ApplicationSettings = new ApplicationSettingsModule();
