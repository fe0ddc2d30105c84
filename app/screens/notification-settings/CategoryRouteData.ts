import type { NotificationCategory } from 'app/services/notifications/NotificationPreferences';

/** What the category screen is opened with, under the route parameter `data`. */
export interface CategoryRouteData {
  /** A top-level category. */
  parentId: NotificationCategory['id'];
  /** Whether the push switches may be changed. */
  pushEnabled: boolean;
  title: string;
}
