import notifee, {
  AndroidImportance,
  AndroidStyle,
  type Event,
  EventType,
  type Notification,
} from 'react-native-notify-kit';
import { isNewTap } from './local-notifications/isNewTap';
import type { RichNotification, RichNotifications } from './rich-notifications/RichNotifications';

function toStyle(style: RichNotification['style']) {
  if ('picture' in style) return { type: AndroidStyle.BIGPICTURE, picture: style.picture } as const;
  // The package refuses a member that is present without a value.
  const messages = style.messages.map(({ person, ...message }) => ({
    ...message,
    person: { ...person, icon: person.icon ?? '' },
  }));
  return { type: AndroidStyle.MESSAGING, person: { name: 'me' }, group: style.isGroup, messages } as const;
}

export const richNotifications: RichNotifications = {
  async show({ channelId, timestamp, largeIcon, style, ...notification }) {
    await notifee.displayNotification({
      ...notification,
      android: {
        channelId,
        importance: AndroidImportance.HIGH,
        sound: 'default',
        showTimestamp: true,
        timestamp,
        smallIcon: 'ic_notification',
        largeIcon,
        pressAction: { id: 'open-chat', launchActivity: 'default' },
        style: toStyle(style),
      },
    });
  },

  listShown: async () =>
    (await notifee.getDisplayedNotifications()).map(({ id = '', notification }) => ({ id, data: notification.data })),

  dismiss: (ids) => notifee.cancelDisplayedNotifications(ids),

  watchTaps(report) {
    async function reportTap({ id = '', data, android }: Notification) {
      if (await isNewTap(`${id}@${android?.timestamp}`)) report({ id, data, userInteraction: true });
    }
    async function onEvent({ type, detail }: Event) {
      const isTap = type === EventType.PRESS || type === EventType.ACTION_PRESS;
      if (isTap && detail.notification) await reportTap(detail.notification);
    }
    notifee.onForegroundEvent(onEvent);
    notifee.onBackgroundEvent(onEvent);
    notifee.getInitialNotification().then((initial) => initial && reportTap(initial.notification));
  },
};
