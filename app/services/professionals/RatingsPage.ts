import type { Identifier } from 'app/services/Identifier';

export interface ProfessionalRating {
  id?: Identifier;
  comment: string;
  value: number;
  createdAt?: string;
  profile?: { displayName?: string };
}

export interface RatingsPage {
  ratings: ProfessionalRating[];
  total: number;
  /** The label of the rating button. */
  buttonCta: string;
  /** The user may rate this professional, or change the rating. */
  canSaveOrUpdate: boolean;
  /** The user's own rating. */
  actualClientRating: ProfessionalRating;
}
