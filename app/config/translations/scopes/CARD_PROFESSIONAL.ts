export const CARD_PROFESSIONAL = {
  INDICATED: null,
  NO_REVIEWS: null,
};
