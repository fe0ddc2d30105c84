import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';

export const moodtrackerScreens = {
  MoodTrackerStack: () => comingSoonScreen('MOOD_DIARY'),
  MoodTrackerDiaryStack: () => comingSoonScreen('MOOD_DIARY'),
  MoodTrackerDiarySettings: () => comingSoonScreen('MOOD_DIARY'),
};
