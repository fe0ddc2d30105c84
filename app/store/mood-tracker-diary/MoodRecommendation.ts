import type { Professional } from 'app/services/professionals/Professional';

/** The professionals offered after a mood was recorded. */
export interface MoodRecommendation {
  /** Names the scheduled alert that offers them. */
  scheduleId: string;
  professionals: Professional[];
  emotion: unknown;
  reasonsGroup?: unknown;
  /** The ids of the chosen reasons, as JSON. */
  reasons: string;
  variant: string;
}
