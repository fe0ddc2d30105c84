import { watchDataPushes } from 'app/platform/dataPushes';
import { loadLateModule } from 'app/platform/latePart';
import type { ReportedNotification } from 'app/platform/local-notifications/LocalNotifications';
import { localNotifications } from 'app/platform/localNotifications';
import { richNotifications } from 'app/platform/richNotifications';

type Handler = (notification: ReportedNotification) => void;

const held: ReportedNotification[] = [];
let handle: Handler = (notification) => held.push(notification);

// At once, and without asking for any permission: the tap that opened the app is reported before anything else runs.
localNotifications.configure((notification) => handle(notification));
richNotifications.watchTaps((notification) => handle(notification));
// A push may wake the app without any screen, and then no service ever starts: it is drawn all the same.
watchDataPushes(async (push) => {
  const { notificationServices } = await loadLateModule('notificationServices');
  await notificationServices.onDataPush(push);
});

/** Keeps what the phone reports until the notification services have started. */
export const notificationInbox = {
  /** Hands over what was held, oldest first, and from then on each notification as it comes. */
  deliverTo(handler: Handler): void {
    handle = handler;
    for (const notification of held.splice(0)) handler(notification);
  },
};
