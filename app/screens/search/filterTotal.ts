import { I18n } from 'app/config/translations/I18n';

export const MAX_TOTAL = 500;

/** The number of results in words. From `limitedFrom` on it only says that there are many. */
export function filterTotal(total: number, limitedFrom: number): string {
  if (total === 1) return I18n.t('SEARCH.TOTAL_IS_ONE', { total });
  if (total >= limitedFrom) return I18n.t('SEARCH.TOTAL_LIMITED', { total: MAX_TOTAL });
  return I18n.t('SEARCH.TOTAL_NO_LIMIT', { total });
}
