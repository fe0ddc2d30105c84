import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';

export const triageRecommendationsScreens = {
  ProfessionalRecommended: () => comingSoonScreen('RECOMMENDATIONS'),
};
