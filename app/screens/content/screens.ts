import { ExerciseMain } from './exercise/ExerciseMain';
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
  ExerciseMain: () => ExerciseMain,
  ExerciseResultScreenComponent: () => ExerciseResultScreenComponent,
};
