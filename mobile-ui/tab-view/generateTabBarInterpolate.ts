const sum = (widths: number[]) => widths.reduce((total, width) => total + width, 0);

/** For each index of `inputRange`, the distance from the start of a row of tabs to that tab; and the row's width. */
export function generateTabBarInterpolate(inputRange: number[], tabWidths: number[]) {
  return { inputRange, outputRange: inputRange.map((index) => sum(tabWidths.slice(0, index))), width: sum(tabWidths) };
}
