import { I18n } from 'app/config/translations/I18n';

export function extractTimeLabel(seconds: number): string {
  return seconds < 60
    ? I18n.t('CONTENT.SECONDS', { amount: seconds })
    : I18n.t('CONTENT.MINUTES', { amount: Math.round(seconds / 60) });
}
