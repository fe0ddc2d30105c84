import { ProfessionalRecommendationsScreen } from './ProfessionalRecommendationsScreen';
import { ProfessionalStack } from './ProfessionalStack';

export const professionalProfileScreens = {
  ProfessionalStack: () => ProfessionalStack,
  ProfessionalRecommendationsScreen: () => ProfessionalRecommendationsScreen,
};
