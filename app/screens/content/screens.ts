import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';

export const contentScreens = {
  RootContentSwitch: () => comingSoonScreen('CONTENT'),
  ContentLandingScreen: () => comingSoonScreen('CONTENT'),
  WebviewScreen: () => comingSoonScreen('CONTENT'),
  ExerciseMain: () => comingSoonScreen('EXERCISES'),
  ExerciseResultScreenComponent: () => comingSoonScreen('EXERCISES'),
};
