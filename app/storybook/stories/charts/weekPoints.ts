import type { Point } from 'mobile-ui/charts/chartTypes';

/** From Monday (0) to Sunday (6); a mood runs from -2 to 2. */
// biome-ignore format: one week.
const RECORDED: Point[] = [[1, -2], [2, 0], [3, 1], [4, 1], [5, 2], [6, -2]];
const EMOTICONS = ['😞', '🙁', '😐', '🙂', '😀'];

/** Gives each day without a record a neutral point, so that the line spans the week. */
function onFillXAxis(recorded: Point[]) {
  const filledDays = [0, 1, 2, 3, 4, 5, 6].filter((day) => !recorded.some(([x]) => x === day));
  const points = [...recorded, ...filledDays.map((day): Point => [day, 0])].sort(([a], [b]) => a - b);
  return { points, filledDays };
}

const { points, filledDays } = onFillXAxis(RECORDED);

export const weekPoints = points;

/** Whether the point is a record, and not one that was filled in. */
export const onCheckPoint = ([day]: Point) => !filledDays.includes(day);

export const getEmoticon = (level: number) => EMOTICONS[level + 2] ?? '';
