import { recordsOfDay } from 'app/screens/moodtracker/diaryDates';
import { EmotionRateLevel } from 'app/services/mood-tracker/EmotionRateLevel';
import type { MoodRecord } from 'app/services/mood-tracker/MoodRecord';
import type { MoodDiary } from 'app/store/mood-tracker-diary/moodTrackerDiaryRootReducer';
import { dayjs } from 'app/utils/dates';

export type EmotionLevel = 'positive' | 'neutral' | 'negative';

export interface WeekAnalysis {
  startDate: Date;
  label: string;
  /** How many days have a record. */
  totalDays: number;
  /** Percent of the records that have a level, not rounded. */
  shares: Record<EmotionLevel, number>;
  /** Names, in the order of their first appearance. */
  reasons: Record<EmotionLevel, string[]>;
  /** Names, the most recorded first. */
  topEmotions: string[];
}

/** A week is compared only if at least so many of its days have a record. */
export const MINIMUM_DAYS_PER_WEEK = 2;

export const hasEnoughDays = (week: Pick<WeekAnalysis, 'totalDays'>) => week.totalDays >= MINIMUM_DAYS_PER_WEEK;

/** A week with too few days has neither shares nor top emotions. */
export function analyzeDiaryWeek(startDate: Date, diary: MoodDiary | undefined, label: string): WeekAnalysis {
  const days = Array.from({ length: 7 }, (_, day) => recordsOfDay(diary, dayjs(startDate).add(day, 'day').toDate()));
  const totalDays = days.filter((records) => records.length > 0).length;
  const records = byLevel((level) => days.flat().filter((record) => levelOf(record) === level));
  // The order decides between emotions that were recorded equally often.
  const counted = hasEnoughDays({ totalDays }) ? [...records.positive, ...records.negative, ...records.neutral] : [];

  return {
    startDate,
    label,
    totalDays,
    shares: byLevel((level) => (counted.length > 0 ? (records[level].length / counted.length) * 100 : 0)),
    reasons: byLevel((level) => [
      ...new Set(records[level].flatMap(({ reasons }) => reasons ?? []).map(({ name }) => name)),
    ]),
    topEmotions: mostFrequentFirst(counted.map(({ emotion }) => emotion.name)),
  };
}

function byLevel<Value>(valueAt: (level: EmotionLevel) => Value): Record<EmotionLevel, Value> {
  return { positive: valueAt('positive'), neutral: valueAt('neutral'), negative: valueAt('negative') };
}

function levelOf({ emotion }: MoodRecord): EmotionLevel | undefined {
  const rate = EmotionRateLevel[emotion.taxonomyId];
  if (rate === undefined) return undefined;
  if (rate === 0) return 'neutral';
  return rate > 0 ? 'positive' : 'negative';
}

function mostFrequentFirst(names: string[]): string[] {
  const countOf = (name: string) => names.filter((other) => other === name).length;
  return [...new Set(names)].sort((first, second) => countOf(second) - countOf(first));
}
