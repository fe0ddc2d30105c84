import type { NotificationFeedItem } from 'app/services/notification-feed/NotificationFeedItem';

const timeOf = ({ createdAt }: NotificationFeedItem) => Date.parse(createdAt);

/**
 * The held notifications and those of a page in one list, newest first.
 * A notification that comes again has been on screen before: it keeps its content and counts as seen.
 *
 * After days away, a first page can be newer than all that is held, and more may have come in between. Scrolling only
 * asks for what is older than the list, so the list then begins anew with that page.
 */
export function mergeFeedPage(
  held: NotificationFeedItem[],
  page: NotificationFeedItem[],
  deletedIds: number[],
): NotificationFeedItem[] {
  const [newest] = held;
  const beginsAnew = newest && page.length > 0 && page.every((incoming) => timeOf(incoming) > timeOf(newest));
  const byId = new Map((beginsAnew ? [] : held).map((notification) => [notification.id, notification]));
  for (const incoming of page) {
    const known = byId.get(incoming.id);
    if (known) byId.set(known.id, known.seen ? known : { ...known, seen: true });
    else if (!deletedIds.includes(incoming.id)) byId.set(incoming.id, incoming);
  }
  return [...byId.values()].sort((a, b) => timeOf(b) - timeOf(a));
}
