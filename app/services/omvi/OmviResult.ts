export type FacetLevel = 'low' | 'medium' | 'high';

/** A result of the well-being index. Values run from 0 to 100. */
export interface OmviResult {
  general?: { level: FacetLevel; value: number };
  category?: { id: string; name: string; level: FacetLevel; value: number }[];
  /** The result is not shown: the care journey takes over. */
  resultBlocked?: boolean;
  /** The questionnaire response that the result was computed from. */
  formToken?: string;
  hasActiveJourney?: boolean;
  isDifferentOmviOfActiveJourney?: boolean;
}
