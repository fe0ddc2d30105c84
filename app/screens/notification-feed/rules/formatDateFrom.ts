import { NOTIFICATION_FEED } from 'app/config/translations/scopes/NOTIFICATION_FEED';
import { dayjs } from 'app/utils/dates';

dayjs.updateLocale('pt-br', { relativeTime: NOTIFICATION_FEED.RELATIVE_TIME });

/** Amount and unit only, short enough for the corner of a row: "25 min", "3 dias". */
export function formatDateFrom(date: string, now: Date): string {
  return dayjs(date).from(now, true);
}
