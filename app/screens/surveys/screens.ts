import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';
import { ProtectedSurveysScreen } from './SurveysScreen';

export const surveysScreens = {
  SurveysScreen: () => ProtectedSurveysScreen,
  NR1TypeFormScreen: () => comingSoonScreen('SURVEYS'),
  NR1ResultScreen: () => comingSoonScreen('SURVEYS'),
};
