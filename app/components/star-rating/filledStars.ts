export const STAR_COUNT = 5;

/** Up to 4 a rating is rounded down; anything above earns the fifth star. */
export function filledStars(rating: number): number {
  if (rating > STAR_COUNT - 1) return STAR_COUNT;
  return rating > 0 ? Math.floor(rating) : 0;
}
