export interface ILibraryUse {
  /** The latest first. */
  bookmarkedIds: number[];
  completionById: Record<number, { currentPercentage: number; maxPercentage: number }>;
}

const reached = (percentage: number) => ({ currentPercentage: percentage, maxPercentage: percentage });

/**
 * By profile id, since visitors use the library too. Ana's is 1: she has finished one journey and begun another.
 * Elisa's is 5.
 */
export function seedLibraryUse(): Map<number, ILibraryUse> {
  const done = reached(100);
  const completionById = { 1: done, 2: done, 3: done, 6: done, 31: reached(40), 33: done, 43: reached(25) };
  return new Map([
    [1, { bookmarkedIds: [31, 21, 32, 3, 1], completionById }],
    [5, { bookmarkedIds: [], completionById: { 2: done, 30: done } }],
  ]);
}
