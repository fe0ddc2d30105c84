export const PROFESSIONAL_DETAILS_NAV = 'professionalDetailsNav';
export const PROFESSIONAL_DETAILS_SCREEN = 'professionalDetails';
export const RATINGS_SCREEN = 'ratings';
