import { NavigationService } from 'app/navigation/NavigationService';
import { DashboardRoutes } from 'app/navigation/routes/dashboard';
import { MAIN_SCREEN } from 'app/navigation/routes/main';

export const leaveToHome = () => NavigationService.replaceNested(MAIN_SCREEN, DashboardRoutes.Home);
