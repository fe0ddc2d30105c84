interface IDragEnd {
  /** Offsets below the highest point: those of the snap heights, in their order, and that of the closed sheet. */
  stops: readonly number[];
  closedStop: number;
  from: number;
  distance: number;
  /** Points per millisecond. */
  velocity: number;
  canClose: boolean;
  dismissDistance?: number;
}

// A flick counts as if the finger had moved on for this long.
const MOMENTUM_MS = 120;

/** The index of the snap height at which a released sheet belongs. */
export function stopAfterDrag({
  stops,
  closedStop,
  from,
  distance,
  velocity,
  canClose,
  dismissDistance,
}: IDragEnd): number | 'closed' {
  const aim = from + distance + velocity * MOMENTUM_MS;
  const lowest = Math.max(...stops);
  if (canClose && aim - lowest > (dismissDistance ?? (closedStop - lowest) / 2)) return 'closed';
  const gaps = stops.map((stop) => Math.abs(stop - aim));
  return gaps.indexOf(Math.min(...gaps));
}
