import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';

export const professionalProfileScreens = {
  ProfessionalStack: () => comingSoonScreen('PROFESSIONAL_PROFILE'),
  ProfessionalRecommendationsScreen: () => comingSoonScreen('RECOMMENDATIONS'),
};
