import { libraryContentOf } from 'app/components/widgets/journey-content/libraryContentOf';
import type { LibraryContent } from 'app/services/content/LibraryContent';
import { JourneyCardWidgetTypesName, type JourneyContentData } from 'app/services/journeys/JourneyCard';
import { isRecord } from 'app/utils/isRecord';

/** The contents of all content widgets in a reply, however deep they lie, in their order. */
export function findAndNormalizeJourneyContents(reply: unknown): LibraryContent[] {
  if (Array.isArray(reply)) return reply.flatMap(findAndNormalizeJourneyContents);
  if (!isRecord(reply)) return [];
  if (reply.type === JourneyCardWidgetTypesName.Content && reply.data) {
    return [libraryContentOf(reply.data as JourneyContentData)];
  }
  return findAndNormalizeJourneyContents(Object.values(reply));
}
