import type { NotificationFeedItem } from 'app/services/notification-feed/NotificationFeedItem';

/**
 * The held notifications and those of a page in one list, newest first.
 * One that comes again has been on screen before: it keeps its content and counts as seen.
 */
export function mergeFeedPage(
  held: NotificationFeedItem[],
  page: NotificationFeedItem[],
  deletedIds: number[],
): NotificationFeedItem[] {
  const byId = new Map(held.map((notification) => [notification.id, notification]));
  for (const incoming of page) {
    const known = byId.get(incoming.id);
    if (known) byId.set(known.id, known.seen ? known : { ...known, seen: true });
    else if (!deletedIds.includes(incoming.id)) byId.set(incoming.id, incoming);
  }
  return [...byId.values()].sort((a, b) => Date.parse(b.createdAt) - Date.parse(a.createdAt));
}
