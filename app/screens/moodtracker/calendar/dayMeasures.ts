import { unit } from 'mobile-ui/grid/unit';

const FULL_SIDE = 60;

/** A day is a square; all that it draws shrinks with it on a narrow screen. */
export function dayMeasures(screenWidth: number) {
  const side = Math.min((screenWidth - unit(1)) / 7, FULL_SIDE);
  return { side, scale: side / FULL_SIDE };
}
