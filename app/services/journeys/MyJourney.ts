import type { LibraryContent } from 'app/services/content/LibraryContent';
import type { Identifier } from 'app/services/Identifier';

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
  level?: 'superior' | 'average' | 'lower';
  isBlocked?: boolean;
  /** Null until the server has marked the dimension finished. */
  endDate?: string | null;
  /** There once the user has rated the dimension. */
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
