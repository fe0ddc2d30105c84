import type { Identifier } from 'app/services/Identifier';
import type { CategoryWeight } from 'app/services/matchmaking/MatchmakingCategoriesData';

/** Places on the track are percentages. Each level owns a third of it, and the very start belongs to none. */
export const THIRD = 100 / 3;
const RESTING_PLACES = [12.5, 50, 87.5];

export function levelAt(place: number): number | undefined {
  if (place <= 0) return undefined;
  if (place <= THIRD) return 0;
  return place < 2 * THIRD ? 1 : 2;
}

export const restingPlaceOf = (level: number) => RESTING_PLACES[level] ?? 0;

/** A weight keeps the place where it was first added. Without a value it is removed. */
export function withWeight(weights: CategoryWeight[], id: Identifier, value?: Identifier): CategoryWeight[] {
  if (value === undefined) return weights.filter((weight) => weight.id !== id);
  if (!weights.some((weight) => weight.id === id)) return [...weights, { id, value }];
  return weights.map((weight) => (weight.id === id ? { id, value } : weight));
}
