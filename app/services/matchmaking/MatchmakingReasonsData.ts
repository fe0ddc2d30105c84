import type { Identifier } from 'app/services/Identifier';

export interface MatchmakingReason {
  id: string;
  label: string;
  icon?: string;
  complaintsIds?: Identifier[];
  professionalTypesIds?: Identifier[];
}

export interface MatchmakingReasonsData {
  title?: string;
  subTitle?: string;
  skipTitle?: string;
  maxSelected?: number;
  reasons: MatchmakingReason[];
}
