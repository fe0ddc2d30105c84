import type { NotificationChannel } from 'app/platform/local-notifications/LocalNotifications';
import { isRecord } from 'app/utils/isRecord';

export type ChannelOptions = Omit<NotificationChannel, 'id'>;

/** Reads the JSON text by which a push describes its Android channel. Throws when there is none. */
export function parseInsiderChannel(text: unknown): ChannelOptions {
  const channel: unknown = JSON.parse(String(text));
  if (!isRecord(channel)) throw new TypeError('The push describes no channel.');
  return {
    name: String(channel.channel_name),
    importance: Number(channel.importance),
    vibrate: Boolean(channel.is_vibration_enabled),
    sound: Boolean(channel.sound),
  };
}
