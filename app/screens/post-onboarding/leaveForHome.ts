import { NavigationService } from 'app/navigation/NavigationService';
import { DashboardRoutes } from 'app/navigation/routes/dashboard';
import { MAIN_SCREEN } from 'app/navigation/routes/main';

export function leaveForHome(): void {
  NavigationService.replaceNested(MAIN_SCREEN, DashboardRoutes.Home);
}
