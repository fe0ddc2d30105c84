import { mobileUITranslation } from 'mobile-ui/mobileUITranslation';
import type { LineChartDataset } from './chartTypes';
import { dataRange } from './geometry/dataRange';
import { plainNumber } from './plainNumber';

export function spokenSummary(dataset: readonly LineChartDataset[]): string {
  const lines = dataset.filter(({ points }) => points.length > 0);
  if (lines.length === 0) return mobileUITranslation('CHART.EMPTY');
  return [mobileUITranslation('CHART.TITLE'), ...lines.flatMap(sentencesOf)].join(' ');
}

function sentencesOf({ name, points, selected }: LineChartDataset) {
  const range = dataRange(points.map(([, y]) => y));
  const [smallest, largest] = [plainNumber(range.smallest), plainNumber(range.largest)];
  const values =
    points.length === 1
      ? mobileUITranslation('CHART.ONE_POINT', { name, value: largest })
      : mobileUITranslation('CHART.LINE', { name, count: points.length, smallest, largest });
  return selected?.label ? [values, mobileUITranslation('CHART.SELECTED', { label: selected.label })] : [values];
}
