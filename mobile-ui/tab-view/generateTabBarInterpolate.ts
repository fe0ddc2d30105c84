import { unit } from 'mobile-ui/grid/unit';

/** The room behind each label of a scrolling tab bar. A tab's width includes it. */
export const TAB_BAR_MARGIN_RIGHT = unit(5);

const sum = (widths: number[]) => widths.reduce((total, width) => total + width, 0);

/**
 * For each index of `inputRange`, the distance from the start of a row of tabs to that tab; the row's width; and the
 * padding that lets the row scroll on towards its last tab, which is negative until the tabs have been measured.
 */
export function generateTabBarInterpolate(inputRange: number[], tabWidths: number[]) {
  const beforeLast = tabWidths.at(-2);
  return {
    inputRange,
    outputRange: inputRange.map((index) => sum(tabWidths.slice(0, index))),
    width: sum(tabWidths),
    paddingRight: beforeLast === undefined ? 0 : beforeLast - TAB_BAR_MARGIN_RIGHT,
  };
}
