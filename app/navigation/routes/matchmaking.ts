export const MatchmakingRoutes = {
  Main: 'MATCHMAKING_MAIN',
  Welcome: 'MATCHMAKING_WELCOME',
  Form: 'MATCHMAKING_FORM',
  LoadingRecommendations: 'MATCHMAKING_LOADING_RECOMMENDATIONS',
  MatchResults: 'MATCHMAKING_MATCH_RESULTS',
} as const;

interface ResultsParams {
  from?: string;
  /** False asks for the next page of professionals. */
  clearResults?: boolean;
}

declare module 'app/navigation/RouteParams' {
  interface RouteParams {
    [MatchmakingRoutes.Main]: { from?: string };
    [MatchmakingRoutes.Form]: { from?: string };
    [MatchmakingRoutes.LoadingRecommendations]: ResultsParams;
    [MatchmakingRoutes.MatchResults]: ResultsParams;
  }
}
