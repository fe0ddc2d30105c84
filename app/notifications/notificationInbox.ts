import { watchDataPushes } from 'app/platform/dataPushes';
import type { ReportedNotification } from 'app/platform/local-notifications/LocalNotifications';
import { localNotifications } from 'app/platform/localNotifications';

type Handler = (notification: ReportedNotification) => void;

const held: ReportedNotification[] = [];
let handle: Handler = (notification) => held.push(notification);

// At once, and without asking for any permission: the tap that opened the app is reported before anything else runs.
localNotifications.configure((notification) => handle(notification));
watchDataPushes((notification) => handle(notification));

/** Keeps what the phone reports until the notification services have started. */
export const notificationInbox = {
  /** Hands over what was held, oldest first, and from then on each notification as it comes. */
  deliverTo(handler: Handler): void {
    handle = handler;
    for (const notification of held.splice(0)) handler(notification);
  },
};
