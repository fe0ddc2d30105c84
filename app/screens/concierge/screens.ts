import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';

export const conciergeScreens = {
  DashboardConciergeNavigator: () => comingSoonScreen('CONCIERGE'),
  ConciergeModuleTriage: () => comingSoonScreen('CONCIERGE'),
};
