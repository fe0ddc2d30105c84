import type { LibraryContent } from 'app/services/content/LibraryContent';
import type { Identifier } from 'app/services/Identifier';

/** Each is named after the colour in which the result draws it. */
export const DimensionsLevel = { Red: 'superior', Yellow: 'average', Green: 'lower' } as const;
export type DimensionsLevel = (typeof DimensionsLevel)[keyof typeof DimensionsLevel];

/** The status that a session's card shows. The app derives it from the time at which the session starts. */
export const JourneySessionStatus = {
  Scheduled: 'scheduled',
  Cancelled: 'cancelled',
  Finished: 'finished',
  Today: 'today',
} as const;
export type JourneySessionStatus = (typeof JourneySessionStatus)[keyof typeof JourneySessionStatus];

/** What the app works out from a dimension's contents. */
export interface ContentProgress {
  title?: string;
  type: 'audio' | 'video';
  totalContents: number;
  totalFinished: number;
  completed: boolean;
}

export interface JourneyDimension extends Partial<ContentProgress> {
  id: number;
  /** The facet of well-being that the dimension works on. */
  name: string;
  level?: DimensionsLevel;
  isBlocked?: boolean;
  /** Null until the server has marked the dimension finished. */
  endDate?: string | null;
  /** Absent until the user has rated the dimension. */
  survey?: { id: Identifier; formToken: string };
  contents?: LibraryContent[];
}

export interface JourneySession {
  id: Identifier;
  startsAt: string;
  status: string;
  professionId?: Identifier;
}

export interface MyJourney {
  id: Identifier;
  topic?: string;
  endDate?: string | null;
  /** The number of sessions that the journey aims at. */
  sessionsIdeal?: number;
  session?: { completed: boolean; total: number; history: JourneySession[] };
  dimensions?: JourneyDimension[];
}
