import type { NotificationChannels, NotificationSubCategory } from 'app/services/notifications/NotificationPreferences';

/** The list with new channels for one entry. Every other entry stays the same object. */
export function withChannels<Entry extends NotificationSubCategory>(
  entries: Entry[],
  id: Entry['id'],
  channels: NotificationChannels,
): Entry[] {
  return entries.map((entry) => (entry.id === id ? { ...entry, channels } : entry));
}
