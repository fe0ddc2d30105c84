import type { ContentCompletion } from 'app/services/content/LibraryContent';
import type { JourneyDimension, MyJourney } from 'app/services/journeys/MyJourney';

export type CompletionById = Record<number, ContentCompletion | undefined>;

export interface LoadedJourney {
  journey?: MyJourney;
  /** The last load found no journey. */
  noJourneyStarted?: boolean;
}

export interface JourneyEntities {
  /** In the journey's order. */
  dimensions: Map<number, JourneyDimension>;
  /** The id of the dimension that holds each part of a content. */
  contents: Map<number, number>;
}

export interface JourneysState extends LoadedJourney {
  /** The first load is under way, or has not begun. */
  loading: boolean;
  error: boolean;
  refreshing: boolean;
  /** Absent until the server has been asked. */
  isCanAnswerCoordinatedCareJourney?: boolean;
  entities: JourneyEntities;
}
