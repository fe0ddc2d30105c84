import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { NavigationService } from 'app/navigation/NavigationService';
import { DashboardRoutes } from 'app/navigation/routes/dashboard';
import { MAIN_SCREEN } from 'app/navigation/routes/main';

/** Ends a flow. It leads home, or back to where the person was when a link led them into the flow. */
export const leaveToHome = () => NavigationService.replaceNested(MAIN_SCREEN, DashboardRoutes.Home);

/** Back to where the screen was opened; home, when it was opened by a link and nothing lies beneath. */
export function goBackOrHome(navigation?: Pick<NavigationProp<ParamListBase>, 'canGoBack' | 'goBack'>): void {
  if (navigation?.canGoBack()) navigation.goBack();
  else leaveToHome();
}
