import { MatchmakingStack } from './MatchmakingStack';

export const matchmakingScreens = {
  MatchmakingStack: () => MatchmakingStack,
};
