import { MockOmviAnalyticAverages } from './MockOmviAnalyticAverages';

type ChartPoint = [score: number, value: number];

const SCORE_STEP = 5;

function byScore(values: number[]): ChartPoint[] {
  return values.map((value, index) => [index * SCORE_STEP, value]);
}

const chartPoints: Record<string, ChartPoint[]> = {
  additionToWork: byScore([5, 6, 6, 7, 8, 11, 12, 12, 12, 11, 10, 10, 9, 9, 9, 7, 6, 5, 5, 4, 4]),
  burnout: byScore([2, 2, 2, 3, 3, 6, 6, 6, 7, 7, 8, 9, 9, 7, 8, 8, 8, 7, 6, 5, 6]),
  volumeDemandControl: byScore([0, 0, 0, 0, 1, 1, 1, 3, 3, 4, 6, 4, 8, 9, 11, 12, 6, 11, 9, 7, 5]),
  relationshipColleaguesChief: byScore([0, 0, 0, 0, 0, 0, 1, 2, 2, 3, 3, 3, 5, 5, 6, 7, 7, 11, 11, 11, 21]),
  workEnvironment: byScore([6, 6, 5, 7, 8, 10, 9, 7, 7, 8, 7, 7, 6, 6, 5, 5, 4, 3, 3, 2, 3]),
};

/** What the charts of the well-being index compare a result with. No mock, but the built-in default. */
export const MockOmviAnalyticData = { averages: MockOmviAnalyticAverages, chartPoints };
