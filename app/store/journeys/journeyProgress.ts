import { LoggerService } from 'app/config/logging/LoggerService';
import { getRemoteConfigValue } from 'app/config/remote-config/getRemoteConfigValue';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { ContentTypes } from 'app/services/content/ContentTypes';
import type { LibraryContent } from 'app/services/content/LibraryContent';
import type { ContentProgress, JourneyDimension, MyJourney } from 'app/services/journeys/MyJourney';
import type { CompletionById } from './JourneysState';

const DEFAULT_THRESHOLD = 90;

/** The furthest that the content was played, by the server's count or by this phone's. */
function furthestPercentage(content: LibraryContent, completionById?: CompletionById): number {
  return Math.max(content.completion?.maxPercentage ?? 0, completionById?.[content.id]?.maxPercentage ?? 0);
}

/** A content is finished beyond 90 %. The percentage in the remote configuration is only for a journey's dimensions. */
export function isContentIsFinished(content: LibraryContent, completionById?: CompletionById): boolean {
  return furthestPercentage(content, completionById) > DEFAULT_THRESHOLD;
}

/** Counts the finished contents. For a journey among them, its parts are counted, and the result gets its title. */
export function formatContentProgress(
  contents?: LibraryContent[] | null,
  completionById?: CompletionById,
  threshold = DEFAULT_THRESHOLD,
): ContentProgress {
  const listed = contents ?? [];
  const counted = listed.flatMap((content) => (content.modelName === 'journey' ? (content.contents ?? []) : content));
  const totalFinished = counted.filter((content) => furthestPercentage(content, completionById) > threshold).length;
  const hasVideo = [...listed, ...counted].some(({ type }) => type === ContentTypes.VIDEO);
  return {
    title: listed.findLast((content) => content.modelName === 'journey')?.title,
    type: hasVideo ? ContentTypes.VIDEO : ContentTypes.AUDIO,
    totalContents: counted.length,
    totalFinished,
    completed: totalFinished === counted.length,
  };
}

export function formatDimensionCompletion(
  dimension: JourneyDimension,
  completionById?: CompletionById,
  unlockAll = false,
): JourneyDimension {
  const threshold = getRemoteConfigValue(RemoteConfigKeys.JourneyPercentageContentIsCompleted);
  return {
    ...dimension,
    ...formatContentProgress(dimension.contents, completionById, threshold),
    isBlocked: Boolean(dimension.isBlocked) && !unlockAll,
  };
}

export function formatDimensionsProgress(
  dimensions?: JourneyDimension[],
  completionById?: CompletionById,
  unlockAll = false,
): JourneyDimension[] | undefined {
  return dimensions?.map((dimension) => formatDimensionCompletion(dimension, completionById, unlockAll));
}

/** A journey whose dimensions cannot be read comes back as it is. */
export function formatJourneyDimensionsProgress(journey?: MyJourney, unlockAll = false): MyJourney | undefined {
  try {
    return journey && { ...journey, dimensions: formatDimensionsProgress(journey.dimensions, undefined, unlockAll) };
  } catch (error) {
    LoggerService.error(error, { scope: 'formatJourneyDimensionsProgress', journeyId: journey?.id });
    return journey;
  }
}
