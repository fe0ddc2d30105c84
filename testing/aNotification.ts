import type { NotificationFeedItem } from 'app/services/notification-feed/NotificationFeedItem';

/** A plain notification that has been seen, with whatever differs. */
export function aNotification(differences?: Partial<NotificationFeedItem>): NotificationFeedItem {
  return {
    id: 1,
    description: 'Sua sessão é amanhã',
    createdAt: '2030-01-01T10:00:00Z',
    seen: true,
    interacted: false,
    ...differences,
  };
}
