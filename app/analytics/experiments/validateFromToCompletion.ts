import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';

const GOAL_ORIGINS: unknown[] = [
  FROM_TYPE.SearchScreen,
  FROM_TYPE.BookmarkProfessionalScreen,
  FROM_TYPE.MyJourneyOmvi,
  FROM_TYPE.MatchmakingSearch,
  FROM_TYPE.DashboardCard,
  FROM_TYPE.JourneyTriageResult,
];

/** Whether a booking that began at `from` counts as the goal of the search-card experiment. */
export function validateFromToCompletion(from: unknown): boolean {
  return GOAL_ORIGINS.includes(from);
}
