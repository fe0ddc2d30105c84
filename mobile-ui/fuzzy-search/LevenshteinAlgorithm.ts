import type { IAutocompleteItem } from './FuzzySearchResult';
import { plainLetters } from './plainLetters';

/** Finds the items whose whole text is within a few edits of a query. */
export class LevenshteinAlgorithm<Key extends string, Item extends IAutocompleteItem<Key>> {
  constructor(
    readonly list: readonly Item[],
    readonly key: Key,
    readonly maxDistance: number,
  ) {}

  search(query: string): (Item & { distance: number })[] {
    const wanted = plainLetters(query);
    return this.list.flatMap((item) => {
      const distance = this.getDistance(plainLetters(item[this.key]), wanted);
      return distance <= this.maxDistance ? [{ ...item, distance }] : [];
    });
  }

  /** The fewest insertions, deletions and substitutions that turn one text into the other. */
  getDistance(first: string, second: string): number {
    const [shorter, longer] =
      first.length <= second.length ? withoutCommonEnds(first, second) : withoutCommonEnds(second, first);

    // The distances from each beginning of the shorter text to what has been read of the longer one.
    const row = Array.from({ length: shorter.length }, (_, column) => column + 1);
    let distance = shorter.length;
    for (let read = 0; read < longer.length; read += 1) {
      let diagonal = read;
      distance = read + 1;
      for (const [column, above] of row.entries()) {
        distance = Math.min(above + 1, distance + 1, diagonal + (shorter[column] === longer[read] ? 0 : 1));
        row[column] = distance;
        diagonal = above;
      }
    }
    return distance;
  }
}

function withoutCommonEnds(shorter: string, longer: string): [string, string] {
  let end = 0;
  while (end < shorter.length && shorter.at(-1 - end) === longer.at(-1 - end)) end += 1;
  let start = 0;
  while (start < shorter.length - end && shorter[start] === longer[start]) start += 1;
  return [shorter.slice(start, shorter.length - end), longer.slice(start, longer.length - end)];
}
