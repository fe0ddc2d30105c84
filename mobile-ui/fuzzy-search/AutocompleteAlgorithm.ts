/*
 * Ranks the items of a list against a typed query. Items that contain a word of the query are
 * scored first; the others are compared as a whole with the whole query by edit distance. Both
 * groups are then sorted together and cut into pieces for highlighting. The word hits must come
 * first, since the typo pass leaves out their texts.
 */
import type {
  FuzzySearchResult,
  IAutocompleteItem,
  IFuzzySearchHighlight,
  IWordScore,
  ScoredItem,
} from './FuzzySearchResult';
import { LevenshteinAlgorithm } from './LevenshteinAlgorithm';
import { plainLetters } from './plainLetters';

/**
 * With these points each word found earns 2 to 4 and a typo hit at most 1, which keeps word hits
 * ahead.
 */
const DEFAULT_POINTS = {
  match: 2,
  matchStartOfPhrase: 0.5,
  matchStartOfWord: 0.5,
  matchWholeWord: 1,
  matchWithTypoScoreRatio: 1,
};

/** Search as you type: the items that hold words of the query, then those that look like a misspelling of it. */
export class AutocompleteAlgorithm<Key extends string, Item extends IAutocompleteItem<Key>> {
  /**
   * Each empty query gets this same array, so callers must not change it.
   */
  readonly emptyQueryResult: FuzzySearchResult<Item>[];

  constructor(
    readonly searchableList: readonly Item[],
    readonly key: Key,
    /** 0 turns typo hits off. */
    readonly typoToleranceDistance = 3,
    /** The last position kept, counted from 0: a limit of 3 leaves four typo hits. */
    readonly limitOfTypoSuggestions = 3,
    readonly scorePoint = DEFAULT_POINTS,
  ) {
    const unscored = { score: Number.POSITIVE_INFINITY, matchWithTypo: false, highlights: [], scoreInfo: [] };
    this.emptyQueryResult = searchableList.map((item) => ({ ...item, ...unscored }));
  }

  search(query: string): FuzzySearchResult<Item>[] {
    // A query of blanks is not empty: it has no words and can bring up typo hits only.
    if (query === '') return this.emptyQueryResult;
    const wordHits = this.filterWordsMatches(query);
    const typoHits = this.filterWordsWithTolerance(wordHits, query);
    return this.markHighlights(this.sortByScore([...wordHits, ...typoHits]), query);
  }

  async searchAsync(query: string): Promise<FuzzySearchResult<Item>[]> {
    return this.search(query);
  }

  filterWordsMatches(query: string): ScoredItem<Item>[] {
    const words = wordsOf(query);
    return this.searchableList.flatMap((item) => {
      const text = plainLetters(item[this.key]);
      // Only the query's first word earns the start-of-phrase points, wherever it stands in the
      // text.
      const scoreInfo = words.flatMap((word, position) =>
        text.includes(word) ? [this.scoreWord(text, word, position === 0)] : [],
      );
      const score = scoreInfo.reduce((sum, word) => sum + word.score, 0);
      return score > 0 ? [{ ...item, score, scoreInfo, matchWithTypo: false }] : [];
    });
  }

  filterWordsWithTolerance(wordHits: readonly Item[], query: string): ScoredItem<Item>[] {
    const tolerance = this.typoToleranceDistance;
    if (tolerance === 0) return [];

    const ratio = this.scorePoint.matchWithTypoScoreRatio;
    const foundTexts = new Set<string>(wordHits.map((hit) => hit[this.key]));
    const candidates = this.searchableList
      .filter((item) => !foundTexts.has(item[this.key]))
      .map((item) => ({ item, text: item[this.key] }));
    const near = new LevenshteinAlgorithm(candidates, 'text', tolerance).search(query).map(({ item, distance }) => {
      // At a tolerance of 3, distances of 1, 2 and 3 give 0.75, 0.5 and 0.25. The added 1 keeps
      // the farthest hit above zero.
      const score = ((tolerance + 1 - distance) / (tolerance + 1)) * ratio;
      return { ...item, score, matchWithTypo: true, scoreInfo: { algorithm: 'levenshtein' as const, score } };
    });

    const best = this.sortByScore(near).slice(0, this.limitOfTypoSuggestions + 1);
    // The list ends before the first hit that falls a third of the ratio or more below its
    // neighbour: 0.75, 0.25 is cut after the first, while 0.75, 0.5, 0.25 stays whole. The first
    // hit is compared with itself and so shows no drop.
    const steepDrop = best.findIndex((hit, position) => (best[position - 1] ?? hit).score - hit.score >= ratio / 3);
    return steepDrop > 0 ? best.slice(0, steepDrop) : best;
  }

  /** Highest first, then the shorter text. Full ties come out in the reverse of their order. */
  sortByScore(hits: readonly ScoredItem<Item>[]): ScoredItem<Item>[] {
    // Typo hits pass through here twice, so their ties end in list order again, but the cut in
    // between keeps the last ones of a tie.
    return [...hits].sort((a, b) => a.score - b.score || b[this.key].length - a[this.key].length).reverse();
  }

  markHighlights(hits: readonly ScoredItem<Item>[], query: string): FuzzySearchResult<Item>[] {
    const words = wordsOf(query);
    return hits.map((hit) => ({ ...hit, highlights: cutAtWords(hit[this.key], words) }));
  }

  private scoreWord(text: string, word: string, startOfPhrase: boolean): IWordScore {
    const { match, matchStartOfPhrase, matchStartOfWord, matchWholeWord } = this.scorePoint;
    // The blanks at both ends let the first and last words of the text count as whole words too.
    const padded = ` ${text.replace(/\s/g, ' ')} `;
    const startOfWord = padded.includes(` ${word}`);
    const endOfWord = padded.includes(`${word} `);
    const score =
      match +
      (startOfPhrase ? matchStartOfPhrase : 0) +
      (startOfWord ? matchStartOfWord : 0) +
      (startOfWord && endOfWord ? matchWholeWord : 0);
    return { algorithm: 'fuzz', word, startOfPhrase, startOfWord, endOfWord, score };
  }
}

/**
 * Empty strings are dropped because they would match every text.
 */
function wordsOf(query: string): string[] {
  return plainLetters(query).split(' ').filter(Boolean);
}

function cutAtWords(text: string, words: string[]): IFuzzySearchHighlight[] {
  // Escaping makes a typed bracket or dot stand for itself.
  const anyWord = words.map((word) => word.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')).join('|');
  // Splitting by a group keeps the matches, at the odd positions.
  const pieces = anyWord ? plainLetters(text).split(new RegExp(`(${anyWord})`)) : [text];
  // Lengths are measured on the plain text and cut from the original, which relies on both having
  // the same positions. "São" searched for "sao" gives lengths 0, 3, 0 and so one highlighted
  // piece.
  let end = 0;
  return pieces.flatMap(({ length }, position) => {
    end += length;
    return length > 0 ? [{ text: text.slice(end - length, end), highlighted: position % 2 === 1 }] : [];
  });
}
