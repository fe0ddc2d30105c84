export const CARD_PROFESSIONAL = {
  DURATION: '({{duration}} min)',
  INDICATED: 'Para você',
  NO_REVIEWS: 'Ainda sem avaliações',
};
