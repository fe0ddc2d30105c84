/** Any record that holds a text under the search key. */
export type IAutocompleteItem<Key extends string> = Record<Key, string>;

export interface IFuzzySearchHighlight {
  text: string;
  highlighted: boolean;
}

export interface IWordScore {
  algorithm: 'fuzz';
  word: string;
  startOfPhrase: boolean;
  startOfWord: boolean;
  endOfWord: boolean;
  score: number;
}

export type ScoredItem<Item> = Item & {
  score: number;
  matchWithTypo: boolean;
  scoreInfo: IWordScore[] | { algorithm: 'levenshtein'; score: number };
};

export type FuzzySearchResult<Item> = ScoredItem<Item> & {
  /** The item's whole text in pieces; empty while there is no query. */
  highlights: IFuzzySearchHighlight[];
};
