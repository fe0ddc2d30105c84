import { hasId } from 'app/services/hasId';
import { isRecord } from 'app/utils/isRecord';
import type { NotificationPreferences } from './NotificationPreferences';

/**
 * Preferences are sent back whole, and what was left out here would be lost on the server. So a category that cannot be
 * drawn belongs to them all the same; `drawableCategories` keeps it from the screens.
 */
export function isNotificationPreferences(value: unknown): value is NotificationPreferences {
  return isRecord(value) && isRecord(value.general) && areCategories(value.categories);
}

function areCategories(list: unknown): boolean {
  return Array.isArray(list) && list.every(isCategory);
}

function isCategory(value: unknown): boolean {
  return hasId(value) && areCategories(value.subCategories ?? []);
}
