export interface ProfessionalRating {
  comment: string;
  value: number;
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
