import { parseColor, transformColor } from './transformColor';

type Colors = readonly [string, ...string[]];

export interface ColorBatch<Values extends Colors = Colors> {
  values: Values;
  /** Whether the first colour is a light one. */
  isLight: boolean;
  transformValue(shade?: number, alpha?: number, desaturation?: number): string;
  transformValues(shade?: number, alpha?: number, desaturation?: number): string[];
}

export function makeColorBatch<const Values extends Colors>(values: Values): ColorBatch<Values> {
  const [red, green, blue] = parseColor(values[0]).rgb;
  return {
    values,
    isLight: (red * 299 + green * 587 + blue * 114) / 1000 >= 128,
    transformValue: (...changes) => transformColor(values[0], ...changes),
    transformValues: (...changes) => values.map((color) => transformColor(color, ...changes)),
  };
}
