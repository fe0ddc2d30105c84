import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';

export const matchmakingScreens = {
  MatchmakingStack: () => comingSoonScreen('MATCHMAKING'),
};
