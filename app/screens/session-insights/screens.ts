import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';

export const sessionInsightsScreens = {
  SessionInsightsStack: () => comingSoonScreen('SESSION_INSIGHTS'),
};
