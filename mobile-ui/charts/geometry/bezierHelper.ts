export const bezierHelper = {
  /** From one range to another. A range of a single value maps to the middle. */
  map(value: number, inMin: number, inMax: number, outMin: number, outMax: number): number {
    if (inMin === inMax) return (outMin + outMax) / 2;
    return ((value - inMin) * (outMax - outMin)) / (inMax - inMin) + outMin;
  },
};
