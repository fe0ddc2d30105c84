import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';
import { JourneyScreen } from './journey/JourneyScreen';
import { ContentLandingScreen } from './landing/ContentLandingScreen';
import { RootContentSwitch } from './RootContentSwitch';
import { ExerciseResultScreenComponent } from './result/ExerciseResultScreenComponent';
import { WebviewScreen } from './WebviewScreen';

export const contentScreens = {
  RootContentSwitch: () => RootContentSwitch,
  ContentLandingScreen: () => ContentLandingScreen,
  JourneyScreen: () => JourneyScreen,
  WebviewScreen: () => WebviewScreen,
  ExerciseMain: () => comingSoonScreen('EXERCISES'),
  ExerciseResultScreenComponent: () => ExerciseResultScreenComponent,
};
