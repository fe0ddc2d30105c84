import { ConciergeModuleTriage } from './ConciergeModuleTriage';
import { DashboardConciergeNavigator } from './DashboardConciergeNavigator';

export const conciergeScreens = {
  DashboardConciergeNavigator: () => DashboardConciergeNavigator,
  ConciergeModuleTriage: () => ConciergeModuleTriage,
};
