export interface ILibraryUse {
  /** The latest first. */
  bookmarkedIds: number[];
  completionById: Record<number, { currentPercentage: number; maxPercentage: number }>;
}

/** By profile id, since visitors use the library too. Ana's is 1. */
export function seedLibraryUse(): Map<number, ILibraryUse> {
  const completionById = { 1: { currentPercentage: 100, maxPercentage: 100 } };
  return new Map([[1, { bookmarkedIds: [3, 1], completionById }]]);
}
