import type { JourneyOverview } from 'app/services/journeys/CareJourney';
import { recordsOf } from 'app/utils/recordsOf';

/** The four lists of cells of an overview; one that is missing is empty. */
export function boardsOf(overview?: JourneyOverview) {
  return {
    therapy: recordsOf(overview?.sessions?.board?.therapy),
    psychiatry: recordsOf(overview?.sessions?.board?.psychiatry),
    contents: recordsOf(overview?.contents?.board),
    evaluations: recordsOf(overview?.evaluations?.board),
  };
}
