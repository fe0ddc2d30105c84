import { NR1ResultScreen } from './nr1/NR1ResultScreen';
import { NR1TypeFormScreen } from './nr1/NR1TypeFormScreen';
import { ProtectedSurveysScreen } from './SurveysScreen';

export const surveysScreens = {
  SurveysScreen: () => ProtectedSurveysScreen,
  NR1TypeFormScreen: () => NR1TypeFormScreen,
  NR1ResultScreen: () => NR1ResultScreen,
};
