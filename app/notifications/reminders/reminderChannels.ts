import { I18n } from 'app/config/translations/I18n';
import { ApplicationSettings } from 'app/notifications/application-settings/ApplicationSettings';
import { NotificationChannelImportance } from 'app/notifications/application-settings/NotificationChannelImportance';
import { localNotifications } from 'app/platform/localNotifications';
import { os } from 'app/platform/os';

const CHANNEL_PREFIX = 'schedule';
const SCHEDULER_GROUP_ID = 'schedule';
const SCHEDULER_GROUP_NAME = 'Lembretes';
const SCHEDULER_GROUP_DESCRIPTION = 'Notificações de Lembretes';

const idOf = (schedulerId: string) => `${CHANNEL_PREFIX}:${schedulerId}`;

/** On Android each scheduler has a channel, which the user can switch off by itself. */
export const reminderChannels = {
  idOf,

  isEnabled: (schedulerId: string) => ApplicationSettings.androidNotificationChannelEnabled(idOf(schedulerId)),

  detailsOf: (schedulerId: string) => ApplicationSettings.getAndroidNotificationChannelsDetails(idOf(schedulerId)),

  /** Leaves a channel that exists as it is. */
  async create(schedulerId: string, name?: string, description?: string): Promise<true> {
    const id = idOf(schedulerId);
    if (os.name !== 'android' || (await localNotifications.channelExists(id))) return true;

    const fallback = I18n.t('NOTIFICATION.CHANNEL_NAME_FALLBACK', { name: id });
    return ApplicationSettings.androidCreateNotificationChannel({
      id,
      name: name || fallback,
      description: description || fallback,
      importance: NotificationChannelImportance.Max,
      vibrate: true,
      group: { id: SCHEDULER_GROUP_ID, name: SCHEDULER_GROUP_NAME, description: SCHEDULER_GROUP_DESCRIPTION },
    });
  },
};
