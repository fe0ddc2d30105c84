import type { TrackerParams } from 'app/navigation/tracker-params/DefaultKeysToTracker';
import type { Professional } from 'app/services/professionals/Professional';

/** What every part of the profile takes. */
export interface IProfilePartProps {
  professional: Professional;
  /** Where the user came from; it goes into every event. */
  trackerParams: TrackerParams;
  testID: string;
}
