import type { MoodEmotion } from 'app/services/mood-tracker/MoodEmotion';
import type { Professional } from 'app/services/professionals/Professional';

/** The professionals offered after a mood was recorded. */
export interface MoodRecommendation {
  /** Names the scheduled alert that offers them. */
  scheduleId: string;
  professionals: Professional[];
  emotion: MoodEmotion;
  /** The ids of the chosen reasons, as JSON. */
  reasonsGroup: string;
  /** The ids of the complaints that were searched for, as JSON. */
  reasons: string;
  variant: string;
}
