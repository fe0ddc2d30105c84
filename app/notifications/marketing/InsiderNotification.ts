import { Environment } from 'app/config/environment/Environment';
import { LoggerService } from 'app/config/logging/LoggerService';
import { openNotificationLink } from 'app/notifications/openNotificationLink';
import { device } from 'app/platform/device';
import { engagement } from 'app/platform/engagement';
import type { ReportedNotification } from 'app/platform/local-notifications/LocalNotifications';
import { localNotifications } from 'app/platform/localNotifications';
import { os } from 'app/platform/os';
import { storeAwaitHasValue } from 'app/store/storeAwaitHasValue';
import { welcomeReadySelector } from 'app/store/welcome/welcomeSelectors';
import { InsiderEventType } from './InsiderEventType';
import { type ChannelOptions, parseInsiderChannel } from './parseInsiderChannel';

type PushData = ReportedNotification['data'];

/** As much of `PushNotificationService` as this needs. */
interface PushSessionEvents {
  addEventListener(name: 'login', listener: (event: { enabled: boolean }) => void): unknown;
  addEventListener(name: 'logout', listener: () => void): unknown;
}

/** The pushes and in-app messages of the customer-engagement service. */
export class InsiderNotificationClass {
  /** A push whose `data.source` is this belongs here. */
  readonly SOURCE = 'Insider';

  private hasCreatedChannel = false;

  constructor() {
    engagement.start(Environment.INSIDER_PARTNER_NAME, Environment.INSIDER_GROUP_NAME, (type, data) =>
      this.listenNotification(type, data),
    );
    LoggerService.debug('[INSIDER] init');
  }

  initialize(pushService: PushSessionEvents): void {
    pushService.addEventListener('login', this.register);
    pushService.addEventListener('logout', this.logout);
  }

  register({ enabled }: { enabled: boolean }): void {
    if (!enabled) return;
    engagement.registerForPushes({ quietPermission: true });
    engagement.showPushesInForeground();
    LoggerService.debug('[INSIDER] initialized');
  }

  logout(): void {
    engagement.currentUser()?.logOut();
  }

  async onNotification(notification: ReportedNotification): Promise<void> {
    LoggerService.debug('[INSIDER] onNotification', JSON.stringify(notification));
    if (notification.userInteraction) await this.onNotificationOpened(notification.data);
    // Android leaves it to the app to draw a data push.
    else if (os.name === 'android') await this.handleNotification(notification);
  }

  listenNotification(type: number, data: PushData): void {
    if (type === InsiderEventType.NOTIFICATION_OPEN || type === InsiderEventType.INAPP_BUTTON_CLICK) {
      LoggerService.debug('[INSIDER][NOTIFICATION_CLICK]: ', data);
      void this.onNotificationOpened(data);
      return;
    }
    const [name] = Object.entries(InsiderEventType).find(([, number]) => number === type) ?? [];
    if (name) LoggerService.debug(`[INSIDER][${name}]: `, data);
  }

  async onNotificationOpened(data: PushData): Promise<void> {
    LoggerService.debug('[INSIDER] Notification Opened');
    const link = toText(data?.deeplink) ?? toText(data?.ins_dl_url_scheme);
    if (!link) return;
    // A tap may be what started the app; until the welcome flow is ready, nothing listens for links.
    await storeAwaitHasValue(welcomeReadySelector, true);
    await openNotificationLink(link);
  }

  async handleNotification({ id, data, finish }: ReportedNotification): Promise<void> {
    try {
      await this.createChannel(parseInsiderChannel(data?.channel));
      await localNotifications.show({
        id,
        channelId: this.getChannel(),
        title: toText(data?.title),
        message: toText(data?.message) ?? '',
        importance: 'high',
        bigPictureUrl: toText(data?.image_url),
        userInfo: data,
      });
      finish?.();
    } catch (error) {
      LoggerService.error(error, { scope: 'InsiderNotification.handleNotification' });
    }
  }

  async createChannel(options?: ChannelOptions): Promise<void> {
    if (os.name === 'ios' || !options || this.hasCreatedChannel) return;
    this.hasCreatedChannel = await localNotifications.createChannel({ ...options, id: this.getChannel() });
  }

  getChannel(): string {
    return `${device.bundleId}.${this.SOURCE}`;
  }
}

function toText(value: unknown): string | undefined {
  return typeof value === 'string' && value ? value : undefined;
}

export const InsiderNotification = new InsiderNotificationClass();
