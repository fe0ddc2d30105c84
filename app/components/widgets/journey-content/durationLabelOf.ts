import { I18n } from 'app/config/translations/I18n';

/** "6 MIN" for 330 seconds; nothing for a content without a length. */
export function durationLabelOf(seconds?: number | null): string | undefined {
  return seconds ? I18n.t('MY_JOURNEYS.DURATION', { minutes: Math.round(seconds / 60) }) : undefined;
}
