import { isRecord } from 'app/utils/isRecord';
import type { NotificationCategory, NotificationSubCategory } from './NotificationPreferences';

/** The categories and sub-categories that have a name to show and channels to switch. */
export function drawableCategories(categories: NotificationCategory[]): NotificationCategory[] {
  return categories
    .filter(isDrawable)
    .map((category) => ({ ...category, subCategories: category.subCategories?.filter(isDrawable) }));
}

function isDrawable({ name, subTitle, channels }: NotificationSubCategory): boolean {
  return typeof name === 'string' && typeof (subTitle ?? '') === 'string' && isRecord(channels);
}
