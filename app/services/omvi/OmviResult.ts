export const FacetLevels = { Low: 'low', Medium: 'medium', High: 'high' } as const;
export type FacetLevel = (typeof FacetLevels)[keyof typeof FacetLevels];

export const FacetIDs = {
  Burnout: 'burnout',
  AdditionToWork: 'additionToWork',
  VolumeDemandControl: 'volumeDemandControl',
  RelationshipColleaguesChief: 'relationshipColleaguesChief',
  WorkEnvironment: 'workEnvironment',
} as const;
export type FacetID = (typeof FacetIDs)[keyof typeof FacetIDs];

/** One side of working life. */
export interface Facet {
  id: string;
  name: string;
  /** The band in which the value lies: "low" for the lowest scores, whichever end of the scale is healthy. */
  level: FacetLevel;
  value: number;
}

/** A result of the well-being index. Values run from 0 to 100. */
export interface OmviResult {
  general?: { level: FacetLevel; value: number };
  category?: Facet[];
  /** The result is not shown: the care journey takes over. */
  resultBlocked?: boolean;
  /** The questionnaire response that the result was computed from. */
  formToken?: string;
  hasActiveJourney?: boolean;
  isDifferentOmviOfActiveJourney?: boolean;
}
