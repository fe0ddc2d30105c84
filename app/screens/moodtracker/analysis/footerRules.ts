import { findText } from 'app/config/translations/findText';
import { I18n } from 'app/config/translations/I18n';
import type { PrefixedText } from 'app/screens/moodtracker/charts/ChartsContainer';
import { hasEnoughDays, MINIMUM_DAYS_PER_WEEK, type WeekAnalysis } from './analyzeDiaryWeek';

type Week = Pick<WeekAnalysis, 'totalDays' | 'label'>;

interface Weeks {
  currentWeek: Week;
  lastWeek: Week;
}

const SCOPE = 'MOODTRACKER_DIARY.ANALYSIS';

/** How many days there are, and how many are still missing. */
export function chartFooterAlertRules(weeks: Weeks): PrefixedText {
  const { currentWeek, lastWeek } = weeks;
  const short = shortWeekOf(weeks);
  if (!short) {
    const days = currentWeek.totalDays;
    const inWords = findText(`${SCOPE}.NUMBERS.${days}`) ?? days;
    return footer(days, I18n.t(`${SCOPE}.FOOTER_REGISTER_DAYS`, { days: inWords, labelDay: formatLabelDay(days) }));
  }

  if (!hasEnoughDays(currentWeek) && !hasEnoughDays(lastWeek)) {
    const days = currentWeek.totalDays || lastWeek.totalDays;
    return footer(days, I18n.t(`${SCOPE}.FOOTER_MINIMUM_DAYS`, missingAfter(days)));
  }

  const key = short.totalDays > 0 ? 'FOOTER_REGISTER_MORE_DAYS' : 'FOOTER_MINIMUM_DAYS_PER_WEEK';
  return footer(
    short.totalDays,
    I18n.t(`${SCOPE}.${key}`, { ...missingAfter(short.totalDays), week: short.label.toLowerCase() }),
  );
}

export function topEmotionFooterAlertRules(weeks: Weeks): string | undefined {
  const short = shortWeekOf(weeks);
  return short && I18n.t(`${SCOPE}.FOOTER_TOP_WEEK_EMOTIONS`, { week: short.label.toLowerCase() });
}

const shortWeekOf = ({ currentWeek, lastWeek }: Weeks) => [currentWeek, lastWeek].find((week) => !hasEnoughDays(week));

const formatLabelDay = (days: number) => I18n.t(`${SCOPE}.${days === 1 ? 'DAY_LABEL' : 'DAYS_LABEL'}`);

const footer = (days: number, text: string) => ({ prefix: days > 0 ? `0${days}` : '0', text });

function missingAfter(recordedDays: number) {
  const days = MINIMUM_DAYS_PER_WEEK - recordedDays;
  return { days, labelDay: formatLabelDay(days) };
}
