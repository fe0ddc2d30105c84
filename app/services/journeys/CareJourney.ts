import type { Identifier } from 'app/services/Identifier';
import type { JourneysListCard } from './JourneyCard';

export const JourneyProgressScreeningSessionStatus = {
  PENDING: 'PENDING',
  BOOKED: 'BOOKED',
  COMPLETED: 'COMPLETED',
} as const;

/** The steps in their order. */
export const JourneyBuildingProcessStep = {
  ANSWER_SCREENING: 'ANSWER_SCREENING',
  SCHEDULE_SCREENING_SESSION: 'SCHEDULE_SCREENING_SESSION',
  COMPLETE_SCREENING_SESSION: 'COMPLETE_SCREENING_SESSION',
  START_JOURNEY: 'START_JOURNEY',
} as const;
export type JourneyBuildingProcessStep = keyof typeof JourneyBuildingProcessStep;

/** How far the building of a coordinated-care journey has come. */
export interface JourneyUserProgress {
  screening?: { answered?: boolean; subscriptionId?: Identifier } | null;
  screeningSession?: { id?: Identifier; day?: string; status?: string } | null;
  journey?: { id?: Identifier; title?: string; startDate?: string | null } | null;
}

export interface JourneyBoardCell {
  /** "completed", "scheduled" or "suggested". */
  status?: string;
}

interface JourneyOverviewPart<Board> {
  board?: Board | null;
  percentage?: number;
  total?: number;
}

export interface JourneyOverview {
  /** The overall percentage. */
  total?: number;
  sessions?: JourneyOverviewPart<{ therapy?: JourneyBoardCell[]; psychiatry?: JourneyBoardCell[] }>;
  contents?: JourneyOverviewPart<JourneyBoardCell[]>;
  evaluations?: JourneyOverviewPart<JourneyBoardCell[]>;
}

export interface JourneyTabSection {
  title?: string;
  cards: JourneysListCard[];
}

export interface JourneyTab {
  key: string;
  title: string;
  /** Empty in the list of tabs: each tab is asked for by itself. */
  sections: JourneyTabSection[];
}

export interface JourneyDashboardTabs {
  header?: { title?: string };
  tabs?: JourneyTab[];
}
