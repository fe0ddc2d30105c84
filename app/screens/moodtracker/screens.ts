import { MoodTrackerDiaryStack } from './diary/MoodTrackerDiaryStack';
import { MoodTrackerStack } from './record/MoodTrackerStack';
import { MoodTrackerDiarySettings } from './reminder/MoodTrackerDiarySettings';

export const moodtrackerScreens = {
  MoodTrackerStack: () => MoodTrackerStack,
  MoodTrackerDiaryStack: () => MoodTrackerDiaryStack,
  MoodTrackerDiarySettings: () => MoodTrackerDiarySettings,
};
