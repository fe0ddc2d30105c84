import { SessionInsightsStack } from './SessionInsightsStack';

export const sessionInsightsScreens = {
  SessionInsightsStack: () => SessionInsightsStack,
};
