import { WIDGET_MARGIN_HORIZONTAL, WIDGET_SPACE_BETWEEN } from 'app/components/widgets/frame/widgetLayout';

// An amount of `null` asks for these defaults. An absent amount never gets here: `GroupWidget` has made it 1.
const CARDS_IN_SIGHT = 2.3;
const GRID_COLUMNS = 2;

function itemWidth(screenWidth: number, amount: number): number {
  return (screenWidth - 2 * WIDGET_MARGIN_HORIZONTAL + WIDGET_SPACE_BETWEEN) / (amount || 1);
}

export function carouselItemWidth(screenWidth: number, amount: number | null): number {
  return itemWidth(screenWidth, amount ?? CARDS_IN_SIGHT);
}

export function gridItemWidth(screenWidth: number, amount: number | null): number {
  const columns = Math.round(amount ?? GRID_COLUMNS);
  return itemWidth(screenWidth, columns) - 2 * columns;
}
