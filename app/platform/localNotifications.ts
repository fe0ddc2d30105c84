import { Emitter } from 'app/utils/Emitter';
import type {
  LocalNotification,
  LocalNotifications,
  ReportedNotification,
} from './local-notifications/LocalNotifications';
import { nextFireTime } from './local-notifications/nextFireTime';
import { type NotificationCenter, notificationCenterStorage } from './local-notifications/notificationCenterStorage';
import { os } from './os';
import { exposeControl, record } from './recorder';

const DOOR = 'localNotifications';
const IOS_STATUS = { undecided: 0, denied: 1, granted: 2 };
// A timer stands still while the computer sleeps, so the clock is read again now and then.
const MAX_TIMER_MS = 60_000;

const events = new Emitter<{ permission: boolean }>();
const shown = new Map<string, LocalNotification>();
let onNotification: ((notification: ReportedNotification) => void) | undefined;
let loading: Promise<NotificationCenter> | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

function load(): Promise<NotificationCenter> {
  loading ??= notificationCenterStorage.read();
  return loading;
}

async function update<Result>(change: (center: NotificationCenter) => Result): Promise<Result> {
  const center = await load();
  const result = change(center);
  armTimer(center);
  await notificationCenterStorage.write(center);
  return result;
}

function armTimer({ pending }: NotificationCenter): void {
  clearTimeout(timer);
  if (pending.length === 0) return;
  const wait = Math.min(MAX_TIMER_MS, ...pending.map(({ firesAt }) => firesAt - Date.now()));
  timer = setTimeout(() => update(fireDue), Math.max(0, wait));
}

function fireDue(center: NotificationCenter): void {
  const now = Date.now();
  const due = center.pending.filter(({ firesAt }) => firesAt <= now);
  center.pending = center.pending.flatMap((notification) => {
    const { firesAt, repeatType } = notification;
    if (firesAt > now) return notification;
    return repeatType ? { ...notification, firesAt: nextFireTime(firesAt, repeatType, now) } : [];
  });
  for (const notification of due) {
    if (present(center, notification)) report(notification, false);
  }
}

function present({ permission, channels }: NotificationCenter, notification: LocalNotification): boolean {
  const isChannelOff = channels.some(({ id, enabled }) => id === notification.channelId && !enabled);
  if (permission !== 'granted' || isChannelOff) return false;

  const { id, title = '', message } = notification;
  record(DOOR, 'shown', notification);
  shown.set(String(id), notification);
  if (globalThis.Notification?.permission === 'granted') {
    new Notification(title, { body: message, tag: String(id) }).onclick = () => localNotificationsControl.tap(id);
  }
  return true;
}

function report({ id, channelId, userInfo }: LocalNotification, userInteraction: boolean): void {
  onNotification?.({ id: String(id), channelId, userInteraction, data: userInfo });
}

/** Phones repeat by the time of day alone, or by it and the weekday, and so don't wait for a later date. */
function fireTimeOnPhone(date: Date, repeatType?: 'day' | 'week'): number {
  if (!repeatType) return date.getTime();
  const first = new Date();
  if (repeatType === 'week') first.setDate(first.getDate() - first.getDay() + date.getDay());
  first.setHours(date.getHours(), date.getMinutes(), 0, 0);
  return nextFireTime(first.getTime(), repeatType, Date.now());
}

const withoutId = ({ pending }: NotificationCenter, id: number | string) =>
  pending.filter((notification) => String(notification.id) !== String(id));

/**
 * The browser's stand-in for the phone's notification center. Reminders fire by a timer while the page is open, and
 * show as notifications of the browser where the developer has allowed the page those.
 */
export const localNotifications: LocalNotifications = {
  configure(handler) {
    onNotification = handler;
    void load().then(armTimer);
  },
  async show(notification) {
    present(await load(), notification);
  },
  schedule({ date, ...notification }) {
    record(DOOR, 'schedule', { ...notification, date });
    const firesAt = fireTimeOnPhone(date, notification.repeatType);
    return update((center) => {
      center.pending = withoutId(center, notification.id);
      // Android forgets one whose time has passed, and an iPhone refuses it.
      if (firesAt > Date.now()) center.pending.push({ ...notification, firesAt });
    });
  },
  cancel(id) {
    record(DOOR, 'cancel', id);
    return update((center) => {
      center.pending = withoutId(center, id);
    });
  },
  cancelAll() {
    record(DOOR, 'cancelAll');
    return update((center) => {
      center.pending = [];
    });
  },
  listPending: async () => (await load()).pending.map(({ id }) => ({ id: String(id) })),
  listShown: async () => [...shown].map(([id, { userInfo }]) => ({ id, data: userInfo })),
  async dismiss(id) {
    record(DOOR, 'dismiss', id);
    shown.delete(id);
  },
  async dismissAll() {
    record(DOOR, 'dismissAll');
    shown.clear();
  },

  channelExists: async (id) => (await load()).channels.some((channel) => channel.id === id),
  createChannel(channel) {
    record(DOOR, 'createChannel', channel);
    return update(({ channels }) => {
      const isNew = !channels.some(({ id }) => id === channel.id);
      if (isNew) channels.push({ id: channel.id, name: channel.name, enabled: true });
      return isNew;
    });
  },
  listChannels: async () => (await load()).channels.map((channel) => ({ ...channel })),

  async checkPermissions() {
    const { permission } = await load();
    const isAllowed = permission === 'granted';
    return {
      alert: isAllowed,
      badge: isAllowed,
      sound: isAllowed,
      authorizationStatus: os.name === 'ios' ? IOS_STATUS[permission] : undefined,
      canRequest: permission === 'undecided',
    };
  },
  async requestPermission(options = {}) {
    record(DOOR, 'requestPermission', options);
    // Plays a user who says yes when asked; set "denied" for one who has refused.
    const center = await load();
    if (center.permission === 'undecided') await localNotificationsControl.setPermission('granted');
    return center.permission === 'granted';
  },
  onPermissionChange: (listener) => events.on('permission', listener),
};

/** What the user would do on the phone, outside the app. */
export const localNotificationsControl = {
  /** Taps a notification that is shown or still pending; without an id, the latest of them. */
  async tap(id?: number | string): Promise<void> {
    const notifications = [...(await load()).pending, ...shown.values()];
    const tapped = notifications.findLast((candidate) => id === undefined || String(candidate.id) === String(id));
    if (!tapped) throw new Error('There is no such notification to tap.');
    shown.delete(String(tapped.id));
    report(tapped, true);
  },
  /** Reports anything, such as a data push. */
  deliver: (notification: ReportedNotification) => onNotification?.(notification),
  async setPermission(permission: NotificationCenter['permission']): Promise<void> {
    const wasAllowed = await update((center) => {
      const previous = center.permission;
      center.permission = permission;
      return previous === 'granted';
    });
    if (wasAllowed !== (permission === 'granted')) events.emit('permission', !wasAllowed);
  },
  setChannelEnabled: (id: string, enabled: boolean) =>
    update((center) => {
      center.channels = center.channels.map((channel) => (channel.id === id ? { ...channel, enabled } : channel));
    }),
  /** Forgets what is in memory and stops the timer, as a reload of the page does. */
  unload(): void {
    clearTimeout(timer);
    shown.clear();
    loading = undefined;
  },
};
exposeControl(DOOR, localNotificationsControl);
