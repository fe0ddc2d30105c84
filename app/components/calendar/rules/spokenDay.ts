import type { IDayFlags } from 'app/components/calendar/calendarTypes';
import { I18n } from 'app/config/translations/I18n';
import { formatDate } from 'app/utils/dates';

export function spokenDay(day: Date, flags: IDayFlags): string {
  return [
    formatDate(day, I18n.t('CALENDAR.SPOKEN.DAY')),
    flags.isToday && I18n.t('CALENDAR.SPOKEN.TODAY'),
    flags.isStartSelectedDate && I18n.t('CALENDAR.SPOKEN.RANGE_START'),
    flags.isIntermediateSelectedDate && I18n.t('CALENDAR.SPOKEN.IN_RANGE'),
    flags.isEndSelectedDate && I18n.t('CALENDAR.SPOKEN.RANGE_END'),
  ]
    .filter(Boolean)
    .join(', ');
}
