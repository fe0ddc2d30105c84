export const MatchmakingRoutes = {
  Main: 'MATCHMAKING_MAIN',
  Welcome: 'MATCHMAKING_WELCOME',
  Form: 'MATCHMAKING_FORM',
  LoadingRecommendations: 'MATCHMAKING_LOADING_RECOMMENDATIONS',
  MatchResults: 'MATCHMAKING_MATCH_RESULTS',
} as const;
