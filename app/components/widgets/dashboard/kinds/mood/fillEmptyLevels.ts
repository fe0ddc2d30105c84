import type { MoodHistoryDay } from 'app/services/dashboard/MoodHistoryDay';

export type ChartDay = MoodHistoryDay & { level: number };

const hasLevel = (day: MoodHistoryDay): day is ChartDay => typeof day.level === 'number';

/** The mean of the nearest level on either side; with levels on one side only, the nearest one. */
function normalizeEmptyLevel(position: number, days: MoodHistoryDay[]): number | undefined {
  const left = days.slice(0, position).findLast(hasLevel)?.level;
  const right = days.slice(position + 1).find(hasLevel)?.level;
  return left === undefined || right === undefined ? (left ?? right) : (left + right) / 2;
}

/** The days in order, without gaps in the line: a filled level counts for the days after it. Empty without a level. */
export function fillEmptyLevels(history: readonly MoodHistoryDay[]): ChartDay[] {
  const days = [...history].sort((first, second) => first.index - second.index);
  for (const [position, day] of days.entries()) {
    if (!hasLevel(day)) days[position] = { ...day, level: normalizeEmptyLevel(position, days) };
  }
  return days.filter(hasLevel);
}
