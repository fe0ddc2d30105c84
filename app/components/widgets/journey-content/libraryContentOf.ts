import type { LibraryContent } from 'app/services/content/LibraryContent';
import type { JourneyContentData } from 'app/services/journeys/JourneyCard';

/** The content as the library knows it, without what one journey says about it. */
export function libraryContentOf({ isBlocked, finished, survey, ...content }: JourneyContentData): LibraryContent {
  return content;
}
