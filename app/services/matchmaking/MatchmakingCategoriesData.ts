import type { Identifier } from 'app/services/Identifier';

export interface MatchmakingChoice {
  id: Identifier;
  label: string;
}

export interface MatchmakingCategoriesData {
  title?: string;
  /** What may matter in a professional. */
  categories?: MatchmakingChoice[];
  /** The three levels of the scale, from left to right. */
  options?: MatchmakingChoice[];
}

/** How much a category matters: `value` is the id of a level. */
export interface CategoryWeight {
  id: Identifier;
  value: Identifier;
}

export const NOT_IMPORTANT = 'NOT_IMPORTANT';

export const PreferencesCategoriesTypes = {
  Gender: 'GENDER',
  Ethnicity: 'ETHNICITY',
  Age: 'AGE',
  Community: 'COMMUNITY',
} as const;
