import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';

export const surveysScreens = {
  SurveysScreen: () => comingSoonScreen('SURVEYS'),
  NR1TypeFormScreen: () => comingSoonScreen('SURVEYS'),
  NR1ResultScreen: () => comingSoonScreen('SURVEYS'),
};
