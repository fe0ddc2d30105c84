import type { Identifier } from 'app/services/Identifier';

/** For the type "url" the name is the address of a drawing; for "corvel", a glyph of the design system. */
export interface MatchmakingIcon {
  type: string;
  name?: string;
}

export interface MatchmakingReason {
  id: Identifier;
  /** Markdown. The icon is the bullet of its list item. */
  label: string;
  icon?: MatchmakingIcon;
  complaintsIds?: Identifier[];
  professionalTypesIds?: string[];
}

export interface MatchmakingReasonsData {
  title?: string;
  subTitle?: string;
  skipTitle?: string;
  maxSelected?: number;
  reasons?: MatchmakingReason[];
}

export const ReasonsKeys = {
  Workplace: 'WORKPLACE',
  Relationship: 'RELATIONSHIP',
  Anxiety: 'ANXIETY',
  SelfKnowledge: 'SELF_KNOWLEDGE',
  WellBeing: 'WELL_BEING',
} as const;
