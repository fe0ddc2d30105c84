import { ProfessionalRecommended } from './ProfessionalRecommended';

export const triageRecommendationsScreens = {
  ProfessionalRecommended: () => ProfessionalRecommended,
};
